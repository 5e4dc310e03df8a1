/*
 * Times the work done on text that a user types or pastes: the contact guard, the catalogue search
 * and the price list import. The inputs are built once, when the module loads, so that the
 * measured runs contain only the work itself. Each benchmark carries its own limit in
 * milliseconds.
 */
import { categories, services } from '@/core/domain/catalogRecords.fixture';
import { contactProblem } from '@/core/domain/contacts/contactGuard';
import { buildPriceImport } from '@/core/domain/priceList/priceImport';
import { parsePriceListText } from '@/core/domain/priceList/priceListText';
import { matchesServiceSearch } from '@/core/domain/search';
import type { Benchmark } from '@/tests/bench';

const NOTES = (
  'Bonjour, je voudrais un ménage complet le 12 mai vers 14h30 pour deux personnes, appartement ' +
  '12, quatre-vingts mètres carrés, budget 300 dh ; merci de prévoir les produits, on a une ' +
  'terrasse à laver aussi. L’entrée est au fond de la cour, code 4521, la porte bleue ; je serai ' +
  'là toute la matinée et je peux vous ouvrir dès 9h ; prenez la rue derrière la mosquée, il y a ' +
  'un parking. Mon fils dort entre 13h et 15h, commencez par la cuisine et la salle de bain !'
).padEnd(500, ' ok');

const categoriesById = new Map(categories.map((category) => [category.id, category]));
/**
 * A word as it grows letter by letter, then another script and a string of repeated letters.
 */
const QUERIES = ['c', 'co', 'coi', 'coif', 'coiff', 'coiffeur', 'coiffeur f', 'تنظيف', 'zzz'];
/**
 * Shared by successive runs, so that they take the nine queries in turn instead of repeating one.
 */
let keystroke = 0;

/**
 * Service names repeat once the catalogue is used up; the index keeps the lines distinct, with
 * prices from 100 to 399.
 */
const PRICE_LIST = Array.from(
  { length: 300 },
  (_, index) => `${services[index % services.length]?.name} ${index} ....... ${100 + index} DH`,
).join('\n');

export const benchmarks: Benchmark[] = [
  { name: 'contact guard over 500 characters', limitMs: 0.2, run: () => contactProblem(NOTES) },
  {
    name: 'search over the whole catalogue, one keystroke',
    limitMs: 0.1,
    run: () => {
      const query = QUERIES[keystroke++ % QUERIES.length] ?? '';
      services.filter((service) =>
        matchesServiceSearch(service, query, categoriesById.get(service.category_id)),
      );
    },
  },
  {
    name: 'pasted price list of 300 lines',
    limitMs: 50,
    run: () => {
      buildPriceImport(parsePriceListText(PRICE_LIST), services, categories);
    },
  },
];

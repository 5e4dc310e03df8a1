import { matchesServiceSearch, normalizeSearch } from '@/core/domain/search';
import type { Category, Service } from '@/core/domain/types';

const MAX_CATEGORIES = 3;
const MAX_SERVICES = 5;

/** The categories with a word that begins like the first word typed. */
export function suggestCategories<Row extends Pick<Category, 'name'>>(
  categories: readonly Row[],
  text: string,
): Row[] {
  const [start = ''] = normalizeSearch(text).split(' ');
  return categories
    .filter(({ name }) => hasWord(normalizeSearch(name), start))
    .slice(0, MAX_CATEGORIES);
}

/** The services that match, those named like the text first. */
export function suggestServices(
  services: readonly Service[],
  categoryById: ReadonlyMap<string, Category>,
  text: string,
): Service[] {
  const typed = normalizeSearch(text);
  return services
    .filter((service) => matchesServiceSearch(service, text, categoryById.get(service.category_id)))
    .map((service) => ({ service, rank: rankOf(normalizeSearch(service.name), typed) }))
    .sort((a, b) => a.rank - b.rank)
    .slice(0, MAX_SERVICES)
    .map(({ service }) => service);
}

const hasWord = (name: string, start: string): boolean =>
  name.split(' ').some((word) => word.startsWith(start));

function rankOf(name: string, typed: string): number {
  if (name.startsWith(typed)) return 0;
  return hasWord(name, typed) ? 1 : 2;
}

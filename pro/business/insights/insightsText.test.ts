/*
 * Checks the wording of counted sentences in French and Arabic, where the form of the noun depends
 * on the number.
 */
import { arForm } from './arForm';
import { insightsText } from './insightsText';
import { percent } from './percent';

/**
 * There are no German texts, so asking for them also tests the fallback to French.
 */
const { fr, ar } = { fr: insightsText('de'), ar: insightsText('ar') };

// The last two digits decide: 103 ends in 3 and takes `few`, 111 ends in 11 and takes `many`.
// Endings from 0 to 2 take `hundred` only from 100 on, which is why 0 and 2 are `many`.
it.each([
  [0, 'many'],
  [2, 'many'],
  [3, 'few'],
  [10, 'few'],
  [11, 'many'],
  [99, 'many'],
  [100, 'hundred'],
  [102, 'hundred'],
  [103, 'few'],
  [111, 'many'],
  [200, 'hundred'],
])('says %d in Arabic with the form "%s"', (n, form) => expect(arForm(n)).toBe(form));

// The Arabic rows cover one, two, few, many and a round hundred, each with its own noun form. The
// peak row pins the end of the day, written as 24 h and not 0 h.
it.each([
  [fr.tip.pending(1)[0], '1 demande attend votre réponse.'],
  [fr.tip.pending(2)[0], '2 demandes attendent votre réponse.'],
  [fr.tip.clientsAway(1)[0], '1 client n’est pas revenu depuis plus de 45 jours.'],
  [
    fr.tip.peak('mardi', 22, 5, false)[0],
    'Vos clients demandent souvent le mardi entre 22 h et 24 h (5 demandes en 8 semaines).',
  ],
  [fr.adv.period(90), '90 jours'],
  [fr.adv.period(365), '12 mois'],
  [ar.adv.gapValue(2), 'كل يومين'],
  [ar.tip.toDeclare(1)[0], 'أداء نقدي واحد للتصريح.'],
  [ar.tip.toDeclare(2)[0], 'أداءان نقديان للتصريح.'],
  [ar.tip.toDeclare(5)[0], '5 أداءات نقدية للتصريح.'],
  [ar.tip.toDeclare(11)[0], '11 أداءً نقديًا للتصريح.'],
  [ar.tip.toDeclare(100)[0], '100 أداء نقدي للتصريح.'],
  [ar.tip.expired(1)[0], 'طلب واحد انتهى دون رد هذا الشهر.'],
  [ar.tip.expired(2)[0], 'طلبان انتهيا دون رد هذا الشهر.'],
  [ar.tip.expired(7)[0], '7 طلبات انتهت دون رد هذا الشهر.'],
  [ar.tip.expired(12)[0], '12 طلبًا انتهى دون رد هذا الشهر.'],
  [percent(null), '—'],
  [percent(8), '8 %'],
])('counts: %s', (text, expected) => expect(text).toBe(expected));

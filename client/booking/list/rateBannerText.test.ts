import type { Locale } from '@/core/domain/types';
import { loadDictionary } from '@/core/i18n/dictionaries';
import { createTranslator } from '@/core/i18n/translate';

import { rateBannerText } from './rateBannerText';

it.each<[Locale, number, string]>([
  ['fr', 1, 'Un rendez-vous attend votre avis'],
  ['fr', 2, '2 rendez-vous attendent votre avis'],
  ['ar', 1, 'موعد واحد في انتظار تقييمك'],
  ['ar', 2, 'موعدان في انتظار تقييمك'],
  ['ar', 5, '5 مواعيد في انتظار تقييمك'],
  ['ar', 12, '12 موعدًا في انتظار تقييمك'],
  ['ar', 101, '101 موعد في انتظار تقييمك'],
])('says in %s that %d appointments wait for a review', async (locale, count, text) => {
  await loadDictionary(locale);
  expect(rateBannerText(createTranslator(locale), locale, count)).toBe(text);
});

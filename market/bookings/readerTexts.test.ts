import type { Locale } from '@/core/domain/types';
import { loadDictionary } from '@/core/i18n/dictionaries';
import { createTranslator } from '@/core/i18n/translate';

import { addressReaderLabel, readerLine } from '@/shell/ui/readerLabels';
import { unreadText } from './unreadText';

it('reads only the texts of a card', () => {
  expect(readerLine('Coupe', undefined, '  ', 3, false, 'Confirmé ')).toBe('Coupe. Confirmé');
  expect(addressReaderLabel('12 rue Yougoslavie', '', undefined)).toBe('12 rue Yougoslavie');
});

it.each<[Locale, number, string]>([
  ['fr', 1, '1 nouveau message'],
  ['fr', 2, '2 nouveaux messages'],
  ['ar', 1, 'رسالة جديدة واحدة'],
  ['ar', 2, 'رسالتان جديدتان'],
  ['ar', 3, '3 رسائل جديدة'],
  ['ar', 11, '11 رسالة جديدة'],
  ['ar', 100, '100 رسالة جديدة'],
  ['ar', 103, '103 رسائل جديدة'],
])('counts unread messages in %s: %d', async (locale, count, text) => {
  await loadDictionary(locale);
  expect(unreadText(createTranslator(locale), locale, count)).toBe(text);
});

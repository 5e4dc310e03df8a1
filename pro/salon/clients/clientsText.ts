import type { Locale } from '@/core/domain/types';
import { textTables } from '@/core/i18n/textTables';

import { bookTexts } from './texts/bookTexts';
import { fileTexts } from './texts/fileTexts';
import { loyaltyTexts } from './texts/loyaltyTexts';
import { relanceTexts } from './texts/relanceTexts';
import { salonFileTexts } from './texts/salonFileTexts';

const TEXTS = textTables({
  ...bookTexts,
  ...fileTexts,
  ...relanceTexts,
  ...salonFileTexts,
  ...loyaltyTexts,
});

export type ClientsTexts = (typeof TEXTS)['fr'];

/** The professional's client tools: one word for one thing on all their screens. */
export const clientsText = (lang: Locale): ClientsTexts => TEXTS[lang];

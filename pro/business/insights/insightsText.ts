import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/core/i18n/textTables';

import { statsTexts } from './statsTexts';
import { tipTexts } from './tipTexts';

const tables = textTables({ ...statsTexts, ...tipTexts });

export type InsightsTexts = (typeof tables)['fr'];

/** For the statistics and the assistant; French for an unknown language. */
export const insightsText = (locale = 'fr'): InsightsTexts => textsFor(tables, locale);

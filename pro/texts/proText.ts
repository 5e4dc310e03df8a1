import { textsFor } from '@/core/domain/featureTexts';

import { common } from './common';
import { textTables } from './textTables';

/** The texts of the professionals' space, apart from the app's dictionaries. */
export const PRO_TEXT = textTables({ common });

export type ProTexts = (typeof PRO_TEXT)['fr'];

/** French for an unknown language; the same object each time. */
export const proText = (locale = 'fr'): ProTexts => textsFor(PRO_TEXT, locale);

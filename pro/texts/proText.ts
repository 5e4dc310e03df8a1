import { textsFor } from '@/core/domain/featureTexts';

import { cash } from './cash';
import { common } from './common';
import { earnings } from './earnings';
import { profile } from './profile';
import { reviews } from './reviews';
import { services } from './services';
import { settings } from './settings';
import { team } from './team';
import { textTables } from '@/core/i18n/textTables';

/** The texts of the professionals' space, apart from the app's dictionaries. */
export const PRO_TEXT = textTables({
  common,
  cash,
  earnings,
  services,
  profile,
  reviews,
  team,
  settings,
});

export type ProTexts = (typeof PRO_TEXT)['fr'];

/** French for an unknown language; the same object each time. */
export const proText = (locale = 'fr'): ProTexts => textsFor(PRO_TEXT, locale);

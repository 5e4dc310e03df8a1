import { textsFor } from '@/core/domain/featureTexts';
import { textTables } from '@/pro/texts';

import { actionTexts } from './actionTexts';
import { factTexts } from './factTexts';
import { jobTexts } from './jobTexts';
import { listTexts } from './listTexts';
import { seriesTexts } from './seriesTexts';

const tables = textTables({
  ...listTexts,
  ...factTexts,
  ...jobTexts,
  ...actionTexts,
  series: seriesTexts,
  salon: {
    fr: 'En établissement',
    ar: 'في المحل',
    en: 'At the venue',
    es: 'En el establecimiento',
  },
  home: { fr: 'À domicile', ar: 'في المنزل', en: 'At the client’s home', es: 'A domicilio' },
});

/** The texts of requests and bookings, as professionals read them. */
export type ProScreensTexts = (typeof tables)['fr'];

/** French for an unknown language; the same object each time. */
export const proScreensText = (locale = 'fr'): ProScreensTexts => textsFor(tables, locale);

import { formatDateTime, formatMoney } from './formatting';
import { createTranslator } from './translate';

const t = createTranslator('fr');

/** One run is one text: lists draw hundreds. */
export const benchmarks: { name: string; limitMs: number; run: () => void }[] = [
  { name: 'format an amount', limitMs: 0.005, run: () => formatMoney(1234567, 'fr') },
  { name: 'format a date and time', limitMs: 0.02, run: () => formatDateTime(1749456300000, 'fr') },
  {
    name: 'translate with two placeholders',
    limitMs: 0.002,
    run: () => t('v4.stepOf', { n: 2, total: 4 }),
  },
];

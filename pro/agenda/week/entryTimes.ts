import { zonedDay, zonedHm } from '@/core/domain/brandTime';
import type { Locale } from '@/core/domain/types';
import { dayLabels } from '@/market/bookings/dayLabels';

import { span } from './span';

/** "Lundi 4 mai · 09:00–10:30" */
export const entryTimes = (start: number, end: number, lang: Locale): string =>
  `${dayLabels.full(zonedDay(start), lang)} · ${span(zonedHm(start), zonedHm(end))}`;

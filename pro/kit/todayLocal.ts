import { zonedDay } from '@/core/domain/brandTime';

/** Today in Marrakech, "YYYY-MM-DD". */
export const todayLocal = (): string => zonedDay(Date.now());

import type { ProDossier } from '@/core/api/records';
import type { AvailabilityWindow } from '@/core/domain/types';
import { weekdayOf } from '@/core/domain/zonedTime';

import { DAY_END, minuteOf, type MinuteRange } from './minutes';

/** The opening hours of one day; none on a day off. */
export function openingsOf(
  dossier: Pick<ProDossier, 'availability' | 'exceptions'> | null | undefined,
  day: string,
): AvailabilityWindow[] {
  if (!dossier || dossier.exceptions.includes(day)) return [];
  return dossier.availability.filter(({ weekday }) => weekday === weekdayOf(day));
}

export const toMinutes = ({ start_time, end_time }: AvailabilityWindow): MinuteRange => {
  const [opens, closes] = [minuteOf(start_time), minuteOf(end_time)];
  return [opens, closes > opens ? closes : DAY_END];
};

import type { Booking } from '@/core/api/records';
import { zonedParts } from '@/core/domain/brandTime';
import { toMs } from '@/core/domain/instants';
import type { Instant } from '@/core/domain/types';

// The notification templates read these forms back to show them in the reader's language.

const twoDigits = (n: number) => String(n).padStart(2, '0');

/** "12/06/2026 à 16h00" */
export function slotFr(instant: Instant): string {
  const { y, mo, d, h, mi } = zonedParts(toMs(instant));
  return `${twoDigits(d)}/${twoDigits(mo)}/${y} à ${twoDigits(h)}h${twoDigits(mi)}`;
}

/** An amount as a plain number of dirhams, such as "150" or "123.5". */
export const dirhams = (cents: number): string => String(cents / 100);

/** The body of a request's notification; `extra` tells of a price offer. */
export const requestBody = (
  booking: Pick<Booking, 'service_name' | 'scheduled_start' | 'zone_name'> & {
    expires_at?: string | null;
  },
  extra = '',
): string =>
  `${booking.service_name} — ${slotFr(booking.scheduled_start)} — ${booking.zone_name}${extra}` +
  (booking.expires_at ? ` — réponse avant le ${slotFr(booking.expires_at)}` : '');

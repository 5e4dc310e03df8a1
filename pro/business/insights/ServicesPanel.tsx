/*
 * Lists the services that earned most over all the bookings given, with no limit in time, and
 * shows nothing when there are none.
 */
import type { ProBookingView } from '@/core/api/records';
import { topServices } from '@/core/domain/statistics';
import { AmountRow, Panel, usePro, useServiceLabel } from '@/pro/kit';

import { insightsText } from './insightsText';

/** The services that earned most, since the first booking. */
export function ServicesPanel({ bookings }: { bookings: readonly ProBookingView[] }) {
  const { locale, money } = usePro();
  // A function, applied to each name for display; the row keeps the raw name as its key.
  const label = useServiceLabel();
  const best = topServices(bookings);
  if (best.length === 0) return null;
  return (
    <Panel title={insightsText(locale).topServices}>
      {best.map(({ name, count, amount_cents }) => (
        <AmountRow key={name} label={label(name)} count={count} value={money(amount_cents)} />
      ))}
    </Panel>
  );
}

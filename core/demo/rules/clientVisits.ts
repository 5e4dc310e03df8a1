import type { ClientVisit } from '@/core/api/records';
import { compareInstants } from '../store/compareInstants';
import type { DemoTables } from '../store/DemoTables';

export interface Visit extends ClientVisit {
  /** The client did not come. */
  isMissed: boolean;
}

/**
 * What each client of a professional has planned and had, by client row, newest first. For all at
 * once: a book holds as many clients as the agenda holds bookings.
 */
export function clientVisits(store: DemoTables, professionalId: string): Map<string, Visit[]> {
  const visits = new Map<string, Visit[]>();
  const byCustomer = new Map<string, Visit[]>();
  for (const client of store.clients) {
    if (client.professional_id !== professionalId) continue;
    const own: Visit[] = [];
    visits.set(client.id, own);
    if (client.customer_id) byCustomer.set(client.customer_id, own);
  }

  for (const booking of store.bookingsOfPro(professionalId)) {
    byCustomer.get(booking.customer_id)?.push({
      kind: 'kavo',
      id: booking.id,
      start: booking.scheduled_start,
      end: booking.scheduled_end,
      service: booking.service_name,
      status: booking.status,
      total_cents: booking.total_cents,
      isMissed: false,
    });
  }
  for (const block of store.blocks) {
    if (block.professional_id !== professionalId) continue;
    visits.get(block.client_id ?? '')?.push({
      kind: 'appointment',
      id: block.id,
      start: block.starts_at,
      end: block.ends_at,
      service: block.label || null,
      status: null,
      total_cents: null,
      isMissed: Boolean(block.no_show_at),
    });
  }
  for (const own of visits.values()) {
    own.sort((a, b) => compareInstants(b.start, a.start));
  }
  return visits;
}

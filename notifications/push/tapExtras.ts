import { idOrNull } from '@/core/domain/ids';
import type { PushData } from '@/platform/types';

/** A client who has checked in at a salon. */
export interface ArrivalTap {
  clientId: string | null;
  salonId: string | null;
}

export interface NotificationTapExtras {
  professionalId: string | null;
  slug: string | null;
  /** A slot that has become free. */
  waitlist: { offerId: string; serviceId: string; day: string; salon: boolean } | null;
  arrival: ArrivalTap | null;
  /** Of a call that rings. */
  callId: string | null;
}

const SLUG = /^[a-z0-9]+(-[a-z0-9]+)*$/;
const DAY = /^\d{4}-\d{2}-\d{2}$/;

const matching = (value: unknown, form: RegExp): string | null =>
  typeof value === 'string' && form.test(value) ? value : null;

/** What a push tells beside its type and its booking. Anything malformed counts as not there. */
export function tapExtras(data: PushData): NotificationTapExtras {
  const id = (name: string) => idOrNull(data[name]);
  const [offerId, serviceId, day] = [id('offer_id'), id('service_id'), matching(data.day, DAY)];
  return {
    professionalId: id('professional_id'),
    slug: matching(data.slug, SLUG),
    waitlist:
      offerId && serviceId && day
        ? { offerId, serviceId, day, salon: data.location_mode === 'salon' }
        : null,
    arrival:
      data.type === 'client_arrived'
        ? { clientId: id('client_id'), salonId: id('salon_id') }
        : null,
    callId: data.type === 'call_incoming' ? id('call_id') : null,
  };
}

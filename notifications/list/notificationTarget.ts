import type { Href } from 'expo-router';

import type { Notification } from '@/core/api/records';
import { hasOwnWay } from '@/notifications/taps';
import { idOrNull } from '@/core/domain/ids';

/** What a tapped notification of the list leads to. */
export type NotificationTarget =
  | { kind: 'page'; href: Href }
  | { kind: 'arrival'; clientId: string | null; salonId: string | null }
  /** A professional's own booking, or one that they made as a client: their bookings tell. */
  | { kind: 'professional' }
  | { kind: 'none' };

const pages: Partial<Record<string, Href>> = {
  urgent_request: '/pro',
  team_assigned: '/salon',
  team_booking_changed: '/salon',
  team_join_decided: '/salon',
  team_absence: '/pro',
  team_join_request: '/pro',
};

/** A text of the notification's extras. */
type Extra = (name: string) => string | undefined;

export function notificationTarget(
  { type, booking_id, data }: Pick<Notification, 'type' | 'booking_id' | 'data'>,
  isPro: boolean,
): NotificationTarget {
  const extra: Extra = (name) => {
    const value = (data as Notification['data'] | null)?.[name];
    return typeof value === 'string' && value ? value : undefined;
  };

  if (type === 'client_arrived') {
    const clientId = idOrNull(extra('client_id'));
    return { kind: 'arrival', clientId, salonId: idOrNull(extra('salon_id')) };
  }
  const href = pages[type] ?? pageOfExtras(type, extra);
  if (href) return { kind: 'page', href };
  // The client's page of a booking knows nothing of those that a professional receives.
  if (isPro && !hasOwnWay(type)) return { kind: 'professional' };
  if (!booking_id) return { kind: 'none' };
  return { kind: 'page', href: { pathname: bookingPage(type), params: { id: booking_id } } };
}

function pageOfExtras(type: string, extra: Extra): Href | null {
  const atSalon = extra('location_mode') === 'salon' && { mode: 'salon' };
  switch (type) {
    case 'rebook_reminder': {
      const offerId = extra('professional_service_id');
      const serviceId = extra('service_id');
      const memberId = extra('team_member_id');
      const addressId = extra('address_id');
      if (!offerId || !serviceId) return null;
      const place = atSalon || (addressId && { addressId });
      return {
        pathname: '/booking/new',
        params: { offerId, serviceId, ...(memberId && { memberId }), ...place },
      };
    }
    case 'waitlist_slot_free': {
      const offerId = extra('offer_id');
      const serviceId = extra('service_id');
      const day = extra('day');
      if (!offerId || !serviceId || !day) return null;
      return { pathname: '/booking/new', params: { offerId, serviceId, day, ...atSalon } };
    }
    case 'category_open':
      return withId('/category/[id]', extra('category_id'));
    case 'pro_relance':
      return withId('/professional/[id]', extra('professional_id'));
    default:
      return null;
  }
}

const withId = (pathname: string, id: string | undefined): Href | null =>
  id ? { pathname, params: { id } } : null;

function bookingPage(type: string): string {
  if (type === 'booking_message') return '/booking/messages/[id]';
  if (type === 'call_incoming') return '/call/[id]';
  return type.startsWith('trip_') ? '/booking/track/[id]' : '/booking/[id]';
}

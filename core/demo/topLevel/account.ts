import type { AccountApi } from '@/core/api/contract';
import type { Profile } from '@/core/api/records';
import type { BookingStatus } from '@/core/domain/types';
import type { DemoStore } from '../DemoStore';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { given } from '../store/given';
import { clone } from '../store/rows';

const editable = [
  'first_name',
  'last_name',
  'phone',
  'locale',
  'default_zone_id',
  'rebook_reminders',
  'reminder_offsets',
] as const satisfies readonly (keyof Profile)[];

/** An account with such a booking is still expected somewhere. */
const engaging: readonly BookingStatus[] = ['accepted', 'in_progress', 'disputed'];

export function demoAccount({ store, currentUserId, user }: DemoFrame): AccountApi {
  const hasEngagements = (userId: string): boolean =>
    [...store.bookingsOfCustomer(userId), ...store.bookingsOfPro(userId)].some(({ status }) =>
      engaging.includes(status),
    );

  return {
    me: async () => clone(store.profile(currentUserId()) ?? null),

    updateMe: async (fields) => {
      const profile = user();
      return clone(Object.assign(profile, given(fields, editable)));
    },

    myProStatus: async () => store.professional(user().id)?.status ?? null,
    becomeProfessional: async () => fail('DEMO_UNAVAILABLE'),
    myStaffRequest: async () =>
      clone(store.staffRequests.find((row) => row.user_id === currentUserId()) ?? null),
    webSessionToken: async () => null,
    canDeleteMyAccount: async () => !hasEngagements(user().id),

    deleteMyAccount: async () => {
      const profile = user();
      if (profile.role === 'admin') fail('ADMIN_DELETION_FORBIDDEN');
      if (hasEngagements(profile.id)) fail('ACTIVE_BOOKINGS');
      closeRequests(store, profile.id);
      forgetClient(store, profile.id);
      forgetProfessional(store, profile.id);
      Object.assign(profile, {
        first_name: '',
        last_name: '',
        phone: null,
        email: null,
        status: 'suspended',
      } satisfies Partial<Profile>);
    },
  };
}

function closeRequests(store: DemoStore, userId: string): void {
  const system = { id: null, role: 'system' } as const;
  for (const { id, status } of store.bookingsOfCustomer(userId)) {
    if (status === 'pending') store.setStatus(id, 'cancelled', system, 'Compte supprimé');
  }
  for (const { id, status } of store.bookingsOfPro(userId)) {
    if (status === 'pending') store.setStatus(id, 'rejected', system, 'Compte supprimé');
  }
}

function forgetClient(store: DemoStore, userId: string): void {
  for (const booking of store.bookingsOfCustomer(userId)) {
    Object.assign(booking, {
      customer_first_name: '',
      customer_phone: null,
      customer_notes: null,
      photo_paths: [],
      address_line1: 'Adresse supprimée',
      address_details: null,
      address_latitude: null,
      address_longitude: null,
      address_accuracy_m: null,
    } satisfies Partial<typeof booking>);
  }
  store.addresses = store.addresses.filter((row) => row.user_id !== userId);
  store.notifications = store.notifications.filter((row) => row.user_id !== userId);
}

function forgetProfessional(store: DemoStore, userId: string): void {
  const professional = store.professional(userId);
  if (!professional) return;
  Object.assign(professional, {
    display_name: 'Compte supprimé',
    bio: '',
    avatar_path: null,
    status: 'suspended',
    accepting_requests: false,
  } satisfies Partial<typeof professional>);
  const isOthers = (row: { professional_id: string }) => row.professional_id !== userId;
  store.proServices = store.proServices.filter(isOthers);
  store.documents = store.documents.filter(isOthers);
  store.privates = store.privates.filter(isOthers);
  store.gallery = store.gallery.filter(isOthers);
}

import type { ClientCard, SalonArrival, SalonArrivalRow } from '@/core/api/records';
import { stampedVisits } from '@/core/demo/rules/stampedVisits';
import type { DemoStore } from '@/core/demo/DemoStore';
import { ApiError } from '@/core/domain/errors';
import { uuid } from '@/core/domain/ids';
import { HOUR_MS } from '@/core/domain/instants';

import type { Procedure } from './procedures';

interface Waiting extends SalonArrival {
  userId: string | null;
  clientId: string;
}

interface OfLink {
  p_slug: string;
  p_token: string;
  p_device?: string | null;
}

interface OfArrival {
  p_arrival: string;
  p_guest_key?: string | null;
}

interface SavedVisit extends Record<
  'p_client' | 'p_date' | 'p_service' | 'p_formula' | 'p_products' | 'p_note',
  string
> {
  p_return: string | null;
  p_member: string | null;
}

/** The line of one salon and the stamps of its clients. In the demo nobody arrives. */
export function arrivalsAt(store: DemoStore, salonId: string) {
  const salon = store.professional(salonId);
  if (!salon) throw new Error('The demo has this salon');
  salon.public_slug = 'salon-rose';
  const token = '0123456789abcdef01234567';
  const line: Waiting[] = [];
  /** Cards that belong to a phone. */
  const devices = new Map<string, string>();

  const rowOf = (id: string | undefined) => store.clients.find((row) => row.id === id);
  const active = () => line.filter(({ status }) => ['waiting', 'notified'].includes(status));
  const seen = (one: Waiting): SalonArrival => ({ ...one, ahead: active().indexOf(one) });
  const checkLink = ({ p_slug, p_token }: OfLink) => {
    if (p_slug !== salon.public_slug || p_token !== token) {
      throw new ApiError('ARRIVAL_LINK_INVALID');
    }
  };
  const clientOf = (userId: string, device: string | null | undefined, name: string): string => {
    const own = userId && store.clients.find((row) => row.customer_id === userId)?.id;
    const id = own || (device && devices.get(device)) || store.clientForName(salonId, name) || '';
    if (!userId && device) devices.set(device, id);
    return id;
  };
  /** The guest's key is the only proof; an account is one by itself. */
  const find = ({ p_arrival, p_guest_key }: OfArrival, userId: string): Waiting => {
    const found = line.find(
      (one) =>
        one.id === p_arrival &&
        (one.guest_key ? one.guest_key === p_guest_key : one.userId === userId),
    );
    if (!found) throw new ApiError('NOT_FOUND');
    return found;
  };

  const procedures: Record<string, Procedure> = {
    salon_arrival_info: async (given: OfLink, _api, userId) => {
      checkLink(given);
      const own = userId && line.findLast((one) => one.userId === userId);
      return {
        name: salon.display_name,
        salon_id: salonId,
        is_staff: userId === salonId,
        booking: null,
        members: [],
        arrival: own ? seen(own) : null,
      };
    },
    salon_arrive: async (given: OfLink & { p_guest_name: string | null }, _api, userId) => {
      checkLink(given);
      const name = given.p_guest_name ?? store.profile(userId)?.first_name ?? '';
      const arrival: Waiting = {
        id: uuid(),
        status: 'notified',
        member_name: null,
        ahead: 0,
        guest_key: userId ? null : uuid().replaceAll('-', ''),
        salon_id: salonId,
        arrived_at: new Date().toISOString(),
        expires_at: new Date(Date.now() + 3 * HOUR_MS).toISOString(),
        userId: userId || null,
        clientId: clientOf(userId, given.p_device, name),
      };
      line.push(arrival);
      return seen(arrival);
    },
    salon_arrival_status: async (given: OfArrival, _api, userId) => seen(find(given, userId)),
    salon_cancel_arrival: async (given: OfArrival, _api, userId) => {
      find(given, userId).status = 'cancelled';
    },

    salon_arrivals: async (_given, _api, userId): Promise<SalonArrivalRow[]> =>
      userId === salonId
        ? active().map((one) => ({
            ...one,
            display_name: rowOf(one.clientId)?.name ?? '',
            client_id: one.clientId,
          }))
        : [],
    salon_take_arrival: async ({ p_arrival }: OfArrival) => {
      const arrival = active().find(({ id }) => id === p_arrival);
      if (!arrival) throw new ApiError('ARRIVAL_TAKEN');
      arrival.status = 'taken';
    },
    salon_my_memberships: (_given, { salon: team }) => team.memberships(),
    salon_arrival_link: (_given, { salon: own }) => own.arrivalLink(),

    loyalty_card_open: async (given: OfLink, _api, userId): Promise<ClientCard> => {
      checkLink(given);
      const row = userId
        ? store.clients.find((one) => one.customer_id === userId)
        : rowOf(devices.get(given.p_device ?? ''));
      const program = store.salon.rewards.get(salonId);
      if (!row || !program) throw new ApiError('NOT_FOUND');
      return {
        id: row.id,
        name: row.name,
        client_number: row.number,
        salon_name: salon.display_name,
        consent: false,
        ...store.salon.preferences.get(row.id),
        anonymous: !userId,
        wallet_available: false,
        loyalty: {
          ...program,
          visits: stampedVisits(store, row),
          redeemed: store.salon.redeemed.get(row.id) ?? 0,
        },
      };
    },
    loyalty_card_claim: async ({ p_device }: { p_device: string }, _api, userId) => {
      const row = rowOf(devices.get(p_device));
      devices.delete(p_device);
      if (row) row.customer_id = userId;
      return { claimed: row ? 1 : 0, merged: 0 };
    },
    salon_my_client_cards: (_given, { salon: cards }) => cards.myCards(),
    salon_client_preferences: (
      given: { p_client: string; p_marketing: boolean; p_month: null; p_day: null },
      { salon: cards },
    ) => cards.preferences(given.p_client, given.p_marketing, given.p_month, given.p_day),

    pro_client_detail: ({ p_id }: { p_id: string }, { pro }) => pro.getClient(p_id),
    salon_client: ({ p_client }: { p_client: string }, { salon: book }) => book.client(p_client),
    salon_redeem: ({ p_client }: { p_client: string }, { salon: book }) => book.redeem(p_client),
    /** Each visit in the file is a stamp. */
    salon_save_visit: async (given: SavedVisit, { salon: book }) => {
      stamp(given.p_client);
      return book.saveVisit({
        client: given.p_client,
        date: given.p_date,
        service: given.p_service,
        formula: given.p_formula,
        products: given.p_products,
        note: given.p_note,
        returnOn: given.p_return,
        member: given.p_member,
      });
    },
  };

  function stamp(clientId: string) {
    const now = new Date().toISOString();
    store.blocks.push({
      id: uuid(),
      professional_id: salonId,
      kind: 'appointment',
      label: '',
      client_id: clientId,
      starts_at: now,
      ends_at: now,
    } as (typeof store.blocks)[number]);
  }

  return {
    procedures,
    stamp,
    path: `/arrivee?slug=${salon.public_slug}&token=${token}`,
    waiting: () => active().length,
  };
}

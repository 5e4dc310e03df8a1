import type { Booking, BookingMessage, ServiceOffer } from '@/core/api/records';
import { zonedParts } from '@/core/domain/brandTime';
import { demoId, uuid } from '@/core/domain/ids';
import { DAY_MS, HOUR_MS, MINUTE_MS, toMs } from '@/core/domain/instants';
import { computePrice } from '@/core/domain/pricing';
import type { BookingStatus } from '@/core/domain/types';
import { DEMO_IDS } from './demoAccounts';
import { BARBER_CHAT, HISTORY_REVIEW_COMMENT } from './demoTexts';
import type { DemoTables } from '../store/DemoTables';
import { commissionRate } from '../rules/commissionRate';
import { expiryFor } from '../rules/expiry';
import { refreshRating } from '../rules/refreshRating';
import { setStatus } from '../rules/setStatus';
import { canMoveTo } from '../rules/slotFree';
import { requestBody, slotFr } from '../rules/frenchTexts';
import { addPayment } from '../rules/payments';
import { iso } from '../store/rows';

/** The steps by which a seeded booking reaches its status. */
const roads = {
  pending: [],
  accepted: ['accepted'],
  rejected: ['rejected'],
  in_progress: ['accepted', 'in_progress'],
  completed: ['accepted', 'in_progress', 'completed'],
} as const satisfies Partial<Record<BookingStatus, readonly BookingStatus[]>>;

/** When a job that is under way now began: within working hours, whatever the hour. */
export function demoOnSiteSlot(date: Date): { offsetDays: number; hour: number } {
  const hour = date.getUTCHours();
  if (hour < 8) return { offsetDays: -1, hour: 18 };
  return { offsetDays: 0, hour: hour > 19 ? 18 : hour };
}

/** Gives the demo customer an account that has been lived in. */
export function seedHistory(store: DemoTables, now: Date): void {
  const at = now.getTime();
  const customer = store.profile(DEMO_IDS.customer);
  const address = store.addresses[0];
  const zone = store.zones[0];
  if (!customer || !address || !zone) return;

  const offersOf = (professionalId: string) =>
    store.proServices.filter((offer) => offer.professional_id === professionalId);
  const offer = (professionalId: string, index: number): ServiceOffer => {
    const found = offersOf(professionalId)[index];
    if (!found) throw new Error(`The demo's professional ${professionalId} lacks an offer`);
    return found;
  };

  function book(
    { professional_id, service_id, price_cents }: ServiceOffer,
    day: number,
    hourUtc: number,
    target: keyof typeof roads,
  ): Booking {
    const service = store.services.find(({ id }) => id === service_id);
    const category = store.categories.find(({ id }) => id === service?.category_id);
    if (!service || !category || !customer || !address || !zone) {
      throw new Error(`The demo's catalogue lacks service ${service_id}`);
    }
    const professional = store.professional(professional_id);
    const isSalon = professional?.kind === 'salon';
    const quantity = service.min_quantity;
    const price = computePrice({
      unitPriceCents: price_cents,
      quantity,
      serviceTravelFeeCents: service.travel_fee_cents,
      zoneTravelFeeCents: zone.travel_fee_cents,
      commissionRateBps: commissionRate(store, service),
    });
    const start = new Date(at + day * DAY_MS).setUTCHours(hourUtc, 0, 0, 0);
    const minutes = service.duration_minutes * quantity;
    const createdAt = iso(Math.min(at - HOUR_MS, start - 48 * HOUR_MS));

    const booking: Booking = {
      id: uuid(),
      reference: store.demoReference(),
      client_request_id: uuid(),
      customer_id: customer.id,
      professional_id,
      service_id,
      zone_id: zone.id,
      service_name: service.name,
      category_name: category.name,
      tier: service.tier,
      pricing_type: service.pricing_type,
      unit_label: service.unit_label,
      zone_name: zone.name,
      address_line1: (isSalon && professional.salon_address_line1) || address.line1,
      address_details: isSalon ? null : address.details,
      customer_first_name: customer.first_name,
      customer_phone: customer.phone,
      unit_price_cents: price_cents,
      quantity,
      subtotal_cents: price.subtotalCents,
      travel_fee_cents: price.travelFeeCents,
      discount_cents: 0,
      total_cents: price.totalCents,
      scheduled_start: iso(start),
      scheduled_end: iso(start + minutes * MINUTE_MS),
      duration_minutes: minutes,
      customer_notes: null,
      photo_paths: [],
      status: 'pending',
      expires_at: expiryFor(store, start, now),
      accepted_at: null,
      started_at: null,
      completed_at: null,
      cancelled_at: null,
      status_reason: null,
      created_at: createdAt,
      updated_at: createdAt,
      ...(isSalon && { location_mode: 'salon' as const }),
    };
    store.bookings.push(booking);
    store.history.push({
      id: store.nextId(),
      booking_id: booking.id,
      from_status: null,
      to_status: 'pending',
      actor_role: 'customer',
      note: null,
      created_at: createdAt,
    });
    addPayment(store, booking, {
      commission_rate_bps: price.commissionRateBps,
      commission_cents: price.commissionCents,
    });
    for (const step of roads[target]) {
      const note = step === 'rejected' ? 'Indisponible ce jour' : null;
      setStatus(store, booking.id, step, { id: professional_id, role: 'professional' }, note);
    }
    return booking;
  }

  const home0 = DEMO_IDS.professional;
  const home1 = DEMO_IDS.homePro;
  const home2 = demoId('pro:2');

  const proposed = book(offer(home0, 0), 2, 10, 'pending');
  const withChat = book(offer(home0, 1), 4, 14, 'accepted');
  seedRepairChat(store, withChat, at - 3 * HOUR_MS);

  const onSite = demoOnSiteSlot(now);
  const running = book(offer(home0, 1), onSite.offsetDays, onSite.hour, 'in_progress');
  store.extras.push({
    id: uuid(),
    booking_id: running.id,
    professional_id: running.professional_id,
    description: 'Robinet à remplacer sous l’évier',
    labour_cents: 15000,
    parts_cents: 8000,
    visit_deduction_cents: 0,
    amount_cents: 23000,
    photo_paths: [`${running.professional_id}/demo.jpg`],
    status: 'proposed',
    created_at: iso(now),
    responded_at: null,
  });

  book(offer(home1, 0), 3, 9, 'pending');
  const toReview = book(offer(home0, 2), -6, 10, 'completed');
  const reviewed = book(offer(home0, 0), -12, 15, 'completed');
  book(offer(home2, 0), -3, 11, 'rejected');
  const refused = book(offer(home1, 0), 6, 15, 'rejected');
  store.messages.push(
    message(refused, 'customer', at - 2 * HOUR_MS, {
      body: 'Bonjour, serait-ce possible jeudi après-midi ?',
    }),
  );

  declareCash(store, reviewed, at - 11 * DAY_MS);
  store.reviews.push({
    id: uuid(),
    booking_id: reviewed.id,
    customer_id: customer.id,
    professional_id: home0,
    rating: 5,
    comment: HISTORY_REVIEW_COMMENT,
    author_display: `${customer.first_name} ${customer.last_name.charAt(0)}.`,
    status: 'published',
    report_reason: null,
    created_at: iso(at - 10 * DAY_MS),
    pro_reply: null,
    pro_reply_at: null,
    pro_reply_edited_at: null,
    pro_reply_status: null,
  });
  refreshRating(store, home0);

  store.notify(
    customer.id,
    'booking_completed',
    'Prestation terminée',
    `Votre prestation « ${toReview.service_name} » est terminée. Vous pouvez laisser un avis.`,
    toReview.id,
  );
  store.notify(
    home0,
    'booking_requested',
    'Nouvelle demande de réservation',
    requestBody(proposed),
    proposed.id,
  );
  proposeSlot(store, proposed, toMs(proposed.scheduled_start) + 5 * HOUR_MS);
  store.notifyAdmins(
    'admin_message',
    'Nouveau dossier professionnel',
    `${store.professional(demoId('pro:6'))?.display_name} a soumis son dossier pour validation.`,
  );

  const rewarded = book(offer(DEMO_IDS.salon, 0), 1, 11, 'accepted');
  store.loyaltyReady.set(rewarded.id, 'Un brushing offert');
  const free = book(offer(DEMO_IDS.salon, 1), -2, 16, 'completed');
  free.loyalty_mode = 'free';
  free.loyalty_discount_cents = free.total_cents;
  const freePayment = store.paymentOf(free.id);
  if (freePayment) {
    freePayment.amount_cents = 0;
    freePayment.commission_cents = 0;
    freePayment.commission_due_cents = 0;
    freePayment.professional_payout_cents = 0;
  }
  declareCash(store, free, at - 2 * DAY_MS);

  const daysToSaturday = 6 - now.getUTCDay() || 7;
  const eleven = new Date(at + daysToSaturday * DAY_MS).setUTCHours(11, 0, 0, 0);
  const cut =
    offersOf(home2).find(({ service_id }) =>
      store.services.some(({ id, name }) => id === service_id && name === 'Coupe et barbe'),
    ) ?? offer(home2, 0);
  // 11:00 in Casablanca.
  const saturday = book(cut, daysToSaturday, 22 - zonedParts(eleven).h, 'accepted');
  seedBarberChat(store, saturday, at - 50 * MINUTE_MS);
}

function declareCash(store: DemoTables, booking: Booking, at: number): void {
  const payment = store.paymentOf(booking.id);
  if (!payment) return;
  payment.status = 'cash_declared';
  payment.cash_declared_at = iso(at);
  payment.cash_declared_by = booking.professional_id;
}

function proposeSlot(store: DemoTables, booking: Booking, start: number): void {
  if (!canMoveTo(store, booking, start)) return;
  booking.proposed_start = iso(start);
  booking.proposed_at = iso();
  store.noteEvent(booking, 'professional', 'Autre créneau proposé');
  store.notify(
    booking.customer_id,
    'booking_slot_proposed',
    'Nouveau créneau proposé',
    `« ${booking.service_name} » : le professionnel propose le ${slotFr(start)}. Acceptez ou refusez dans l'application.`,
    booking.id,
  );
}

const message = (
  booking: Booking,
  from: 'customer' | 'professional',
  at: number,
  fields: Pick<BookingMessage, 'body'> & Partial<BookingMessage>,
): BookingMessage => ({
  id: uuid(),
  booking_id: booking.id,
  sender_id: from === 'customer' ? booking.customer_id : booking.professional_id,
  sender_role: from,
  kind: 'text',
  created_at: iso(at),
  read_at: null,
  client_id: null,
  ...fields,
});

function seedRepairChat(store: DemoTables, booking: Booking, from: number): void {
  const read_at = iso(from + 200 * MINUTE_MS);
  const after = (minutes: number) => from + minutes * MINUTE_MS;
  store.messages.push(
    message(booking, 'customer', after(0), {
      body: 'Bonjour, l’eau coule sous l’évier de la cuisine dès que j’ouvre le robinet.',
      read_at,
    }),
    message(booking, 'customer', after(1), {
      kind: 'photo',
      body: 'Photo',
      photo_path: `${booking.id}/exemple.svg`,
      read_at,
    }),
    message(booking, 'professional', after(12), {
      body: 'Bien reçu, merci. J’apporterai un siphon neuf et des joints.',
      read_at,
    }),
    message(booking, 'professional', after(13), {
      kind: 'photo',
      body: 'Photo',
      photo_path: `${booking.id}/exemple-pro.svg`,
      read_at,
    }),
    message(booking, 'customer', after(55), {
      kind: 'location',
      body: 'Position partagée',
      latitude: 31.6346,
      longitude: -8.0105,
      read_at,
    }),
    message(booking, 'customer', after(56), {
      body: 'Le code de la porte de l’immeuble est 2580.',
      read_at,
    }),
    message(booking, 'professional', after(70), {
      kind: 'call',
      body: 'Appel manqué',
      call_id: uuid(),
      call_outcome: 'missed',
      call_seconds: null,
      call_video: false,
    }),
  );
}

function seedBarberChat(store: DemoTables, booking: Booking, from: number): void {
  const after = (minutes: number) => from + minutes * MINUTE_MS;
  const [question, answer, thanks] = BARBER_CHAT;
  store.messages.push(
    message(booking, 'customer', after(0), { body: question.fr, read_at: iso(after(3)) }),
    message(booking, 'professional', after(4), { body: answer.fr, read_at: iso(after(6)) }),
    message(booking, 'customer', after(6), { body: thanks.fr, read_at: iso(after(8)) }),
  );
}

/*
 * Fills the demo customer's account with past, present and coming bookings, and with the chats,
 * payments, review and notices that belong to them. `bookingMaker` makes the bookings; their rows
 * then feed the other rules, so each booking must come before what refers to it. Times are counted
 * from `now`, which keeps the story current whenever the demo starts. The accounts, catalogue and
 * offers must already be in the store, otherwise the lookups throw.
 */
import type { Booking, ServiceOffer } from '@/core/api/records';
import { zonedParts } from '@/core/domain/brandTime';
import { demoId, uuid } from '@/core/domain/ids';
import { DAY_MS, HOUR_MS, MINUTE_MS, toMs } from '@/core/domain/instants';
import { addMessage } from '../rules/addMessage';
import { askForReview } from '../rules/askForReview';
import { requestBody } from '../rules/frenchTexts';
import { newReview, reviewAuthor } from '../rules/newReview';
import { applyReward, declareCash } from '../rules/payments';
import { proposeSlot } from '../rules/proposeSlot';
import { refreshRating } from '../rules/refreshRating';
import { canMoveTo } from '../rules/slotFree';
import type { DemoTables } from '../store/DemoTables';
import { iso } from '../store/rows';
import { bookingMaker } from './bookingMaker';
import { seedBarberChat, seedRepairChat } from './chats';
import { DEMO_IDS } from './demoAccounts';
import { HISTORY_REVIEW_COMMENT } from './demoTexts';

/** When a job that is under way now began: within working hours, whatever the hour. */
export function demoOnSiteSlot(date: Date): { offsetDays: number; hour: number } {
  // The slot starts on a whole hour that is not after `date`. In UTC, 06:30 gives yesterday at
  // 18:00, 14:37 gives today at 14:00 and 21:10 gives today at 18:00.
  const hour = date.getUTCHours();
  if (hour < 8) return { offsetDays: -1, hour: 18 };
  return { offsetDays: 0, hour: hour > 19 ? 18 : hour };
}

/** Gives the demo customer an account that has been lived in. */
export function seedHistory(store: DemoTables, now: Date): void {
  const at = now.getTime();
  const { customer, book } = bookingMaker(store, now);
  const offersOf = (professionalId: string) =>
    store.proServices.filter((offer) => offer.professional_id === professionalId);
  // The index is the offer's place among this professional's own offers, so the order of
  // proServices decides which service is booked. home0 needs at least three offers.
  const offer = (professionalId: string, index: number): ServiceOffer => {
    const found = offersOf(professionalId)[index];
    if (!found) throw new Error(`The demo's professional ${professionalId} lacks an offer`);
    return found;
  };
  // Does nothing when the booking has no payment.
  const payInCash = (booking: Booking, when: number): void => {
    const payment = store.paymentOf(booking.id);
    if (payment) declareCash(payment, booking.professional_id, iso(when));
  };

  const home0 = DEMO_IDS.professional;
  const home1 = DEMO_IDS.homePro;
  const home2 = demoId('pro:2');

  const proposed = book(offer(home0, 0), 2, 10, 'pending');
  const withChat = book(offer(home0, 1), 4, 14, 'accepted');
  seedRepairChat(store, withChat, at - 3 * HOUR_MS);

  const onSite = demoOnSiteSlot(now);
  const running = book(offer(home0, 1), onSite.offsetDays, onSite.hour, 'in_progress');
  // The amount is labour plus parts less the visit deduction: 15000 + 8000 - 0 = 23000. A change
  // to one of them has to be carried into the sum by hand.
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
  // Left without a review, so that `askForReview` below has a finished job to ask about.
  const toReview = book(offer(home0, 2), -6, 10, 'completed');
  const reviewed = book(offer(home0, 0), -12, 15, 'completed');
  book(offer(home2, 0), -3, 11, 'rejected');
  const refused = book(offer(home1, 0), 6, 15, 'rejected');
  addMessage(store, refused, 'customer', {
    body: 'Bonjour, serait-ce possible jeudi après-midi ?',
    created_at: iso(at - 2 * HOUR_MS),
  });

  // The dates follow the story: the job 12 days back, the cash 11 and the review 10.
  payInCash(reviewed, at - 11 * DAY_MS);
  const review = {
    booking_id: reviewed.id,
    customer_id: customer.id,
    professional_id: home0,
    rating: 5,
    comment: HISTORY_REVIEW_COMMENT,
    author_display: reviewAuthor(customer),
  };
  store.reviews.push(newReview(review, iso(at - 10 * DAY_MS)));
  // Gets only the store and the id, so the review must already be in the store to count.
  refreshRating(store, home0);

  askForReview(store, toReview);
  store.notify(
    home0,
    'booking_requested',
    'Nouvelle demande de réservation',
    requestBody(proposed),
    proposed.id,
  );
  // The request is for 10:00 UTC, so the new slot is 15:00 the same day. If the booking can't move
  // there, it simply stays without a proposal.
  const later = toMs(proposed.scheduled_start) + 5 * HOUR_MS;
  if (canMoveTo(store, proposed, later)) proposeSlot(store, proposed, later);
  store.notifyAdmins(
    'admin_message',
    'Nouveau dossier professionnel',
    `${store.professional(demoId('pro:6'))?.display_name} a soumis son dossier pour validation.`,
  );

  const rewarded = book(offer(DEMO_IDS.salon, 0), 1, 11, 'accepted');
  store.loyaltyReady.set(rewarded.id, 'Un brushing offert');
  const free = book(offer(DEMO_IDS.salon, 1), -2, 16, 'completed');
  // The reward covers the booking's whole total and is applied before the cash is declared.
  applyReward(store, free, 'free', free.total_cents);
  payInCash(free, at - 2 * DAY_MS);

  // Subtraction binds before `||`. Friday gives 1 and Sunday 6; on a Saturday the 0 becomes 7, so
  // the date is next week's and never today.
  const daysToSaturday = 6 - now.getUTCDay() || 7;
  // 11:00 UTC serves as a probe for the local offset. Where it reads 12 locally, 22 - 12 books
  // 10:00 UTC, which is 11:00 there; with no offset, 22 - 11 keeps 11.
  const eleven = new Date(at + daysToSaturday * DAY_MS).setUTCHours(11, 0, 0, 0);
  // The chat speaks of a cut and beard, so that service is looked for by name; failing that, the
  // first offer is taken.
  const cut =
    offersOf(home2).find(({ service_id }) =>
      store.services.some(({ id, name }) => id === service_id && name === 'Coupe et barbe'),
    ) ?? offer(home2, 0);
  // 11:00 in Casablanca.
  const saturday = book(cut, daysToSaturday, 22 - zonedParts(eleven).h, 'accepted');
  seedBarberChat(store, saturday, at - 50 * MINUTE_MS);
}

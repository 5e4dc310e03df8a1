/*
 * Runs the demo back office against a demo store, with Jest's fake clock set to NOW. Most tests
 * act as the administrator first, use `as` to call the same API as somebody else, then read the
 * rows of `store` to see what the call really changed. Refusals are matched by their `code`, and
 * several tests also check that a refused call left the data as it was.
 */
import { DAY_MS } from '@/core/domain/instants';
import type { Booking, ReportReceipt } from '@/core/api/records';
import { DEMO_IDS } from '../seed/demoAccounts';
import { iso } from '../store/rows';
import { NOW, openDemo } from '../openDemo.fixture';

// Dates in the tests are built from NOW while the code compares them with Date.now(), so both must
// read the same clock.
beforeEach(() => jest.useFakeTimers({ now: NOW }));
afterEach(() => jest.useRealTimers());

const { customer, professional } = DEMO_IDS;

/**
 * `bookingWith` edits the row in the store and returns that same row, so a test that keeps it sees
 * later changes made by the API.
 */
function openOffice() {
  const demo = openDemo(DEMO_IDS.admin);
  const bookingWith = (fields: Partial<Booking>): Booking => {
    // A booking at a salon can't be handed to another professional, so the tests need one held
    // elsewhere.
    const booking = demo.store.bookings.find(
      (row) => row.customer_id === customer && row.location_mode !== 'salon',
    );
    if (!booking) throw new Error('The demo opens without a booking at home');
    return Object.assign(booking, fields);
  };
  return { ...demo, admin: demo.api.admin, bookingWith };
}

it('shows moderators the bookings and not the money, and clients nothing', async () => {
  const { admin, as, bookingWith } = openOffice();
  const { id } = bookingWith({});
  expect((await admin.getBooking(id))?.payment).not.toBeNull();
  await admin.setModerator(customer, true);

  // The customer is a moderator from here on, which opens the booking but leaves its payment null
  // and its events empty.
  as(customer);
  expect(await admin.getBooking(id)).toMatchObject({ payment: null, payment_events: [] });
  const refused = { code: 'ADMIN_REQUIRED' };
  await expect(admin.listPayments()).rejects.toMatchObject(refused);
  await expect(admin.setModerator(customer, false)).rejects.toMatchObject(refused);
  // The professional has no staff role, so even the list that moderators may read is refused.
  as(professional);
  await expect(admin.listBookings()).rejects.toMatchObject(refused);
});

it('hands an unanswered request to somebody else, without what was agreed before', async () => {
  const { admin, api, store, as, bookingWith } = openOffice();
  // Three days ahead clears the check that the start lies in the future; the end is 3,600,000 ms,
  // one hour, later.
  const start = NOW.getTime() + 3 * DAY_MS;
  const booking = bookingWith({
    status: 'expired',
    scheduled_start: iso(start),
    scheduled_end: iso(start + 3_600_000),
    counter_subtotal_cents: 99_900,
    counter_at: iso(),
    proposed_start: iso(start + DAY_MS),
    team_member_id: 'someone',
  });
  // Assignment overwrites this field on the same row, so the old id must be saved first.
  const before = booking.professional_id;
  const [other] = (await admin.listAssignableProfessionals(booking.id)).filter(
    ({ id }) => id !== before,
  );
  if (!other) throw new Error('Nobody else offers the service');

  const moved = await admin.assignProfessional(booking.id, other.id, 'Urgent');
  expect(moved).toMatchObject({
    status: 'pending',
    professional_id: other.id,
    counter_subtotal_cents: null,
    proposed_start: null,
    team_member_id: null,
  });
  expect(store.history.at(-1)?.note).toBe('Attribution manuelle : Urgent');
  as(other.id);
  expect((await api.pro.listBookings()).map(({ id }) => id)).toContain(booking.id);

  as(DEMO_IDS.admin);
  // The booking is pending again and could be assigned, so the salon alone causes this refusal.
  booking.location_mode = 'salon';
  await expect(admin.assignProfessional(booking.id, before)).rejects.toMatchObject({
    code: 'INVALID_TRANSITION',
  });
});

it('closes a dispute together with its booking, or not at all', async () => {
  const { admin, api, as, store, bookingWith } = openOffice();
  const booking = bookingWith({ status: 'in_progress' });
  as(customer);
  const { id } = await api.customer.openDispute(booking.id, 'quality', 'Travail non terminé');
  as(DEMO_IDS.admin);
  // The cast lets the test send an outcome that the type would not accept.
  const resolve = (outcome: string) =>
    admin.resolveDispute(id, 'uphold', outcome as 'completed', 'Geste commercial');
  await expect(resolve('accepted')).rejects.toMatchObject({ code: 'INVALID_TRANSITION' });
  // The booking refused the outcome first, so the dispute was not touched.
  expect(store.disputes[0]?.status).toBe('open');
  expect(await resolve('completed')).toMatchObject({ status: 'resolved', outcome: 'completed' });
  expect(booking.status).toBe('completed');
  expect(store.notifications[0]).toMatchObject({ user_id: customer, body: 'Geste commercial' });
});

it('follows a report from open to decided and back', async () => {
  const { admin, api, as } = openOffice();
  as(customer);
  const target = { kind: 'professional', id: professional } as const;
  const report = await api.messages.reportProfile(target, 'other', 'Dix lettres');
  const { id } = report as ReportReceipt;
  as(DEMO_IDS.admin);
  // Each row holds an action, its note and the expected status or error code. The steps build on
  // each other: 'Neuf sign' has 9 characters and is refused, 'Dix signes' has 10 and passes.
  const steps = [
    ['resolved', 'Neuf sign', 'REASON_REQUIRED'],
    ['take', '', 'in_review'],
    ['take', '', 'INVALID_TRANSITION'],
    ['resolved', 'Dix signes', 'resolved'],
    ['reopened', '', 'INVALID_TRANSITION'],
    ['reopened', 'Nouveau fait', 'in_review'],
  ] as const;
  for (const [action, note, expected] of steps) {
    const answer = await admin.reportAction(id, action, note).then(
      ({ status }) => status,
      ({ code }: { code: string }) => code,
    );
    // The action stands on both sides so that a failure shows which step went wrong.
    expect([action, answer]).toEqual([action, expected]);
  }
  expect((await admin.getReport(id))?.events).toHaveLength(4);
});

it('keeps the parts of a corrected payment equal to its amount', async () => {
  const { admin, store } = openOffice();
  const payment = store.payments.find((row) => row.status === 'awaiting_cash_declaration');
  if (!payment) throw new Error('No payment is open');
  // The discount of 2000 exceeds the new commission of 1500, so it must shrink to 1500. Nothing is
  // then due, and the professional keeps all 10,000.
  payment.promo_discount_cents = 2000;
  await expect(admin.correctPayment(payment.id, 1000, 1001, 'Erreur')).rejects.toMatchObject({
    code: 'INVALID_AMOUNT',
  });
  await admin.correctPayment(payment.id, 10_000, 1500, 'Erreur');
  expect(payment).toMatchObject({
    promo_discount_cents: 1500,
    commission_due_cents: 0,
    professional_payout_cents: 10_000,
  });
});

// The third column is the expected error code, or null where the value must be accepted.
it.each([
  ['max_advance_days', 45, null],
  ['max_advance_days', 721, 'INVALID_SETTING_VALUE'],
  ['max_advance_days', 2.5, 'INVALID_SETTING_VALUE'],
  ['commissions_enabled', 1, 'INVALID_SETTING_VALUE'],
  ['nothing', 1, 'UNKNOWN_SETTING'],
])('sets %s to %s: %s', async (key, value, refusal) => {
  const { admin, store } = openOffice();
  const answer = await admin.updateSetting(key, value).then(
    () => null,
    ({ code }: { code: string }) => code,
  );
  expect(answer).toBe(refusal);
  // The limit may read 45 only after the accepted row, which also proves that refused values were
  // not stored.
  expect(store.rules().max_advance_days === 45).toBe(refusal === null);
});

it('gives a suspended professional back as a draft that must apply again', async () => {
  const { admin, store } = openOffice();
  // The reason is a single blank, which counts as none once trimmed.
  await expect(admin.reviewProfessional(professional, 'suspend', ' ')).rejects.toMatchObject({
    code: 'REASON_REQUIRED',
  });
  await admin.reviewProfessional(professional, 'suspend', 'Absences répétées');
  expect(store.notifications[0]).toMatchObject({
    title: 'Compte suspendu',
    body: 'Absences répétées',
  });
  const found = await admin.searchCustomers({ suspended: true });
  // The match comes from `pro_status`: the profile itself was not suspended, as `profile_lifted:
  // false` confirms below.
  expect(found.rows).toMatchObject([{ id: professional, pro_status: 'suspended' }]);
  expect(await admin.liftSuspension(professional, 'Erreur')).toEqual({
    profile_lifted: false,
    professional_to_draft: true,
  });
  expect(store.professional(professional)?.status).toBe('draft');
});

it('exports the agreed columns only, and leaves a trace', async () => {
  const { admin } = openOffice();
  const [row] = await admin.exportRows('customers');
  expect(Object.keys(row ?? {})).toEqual(['id', 'status', 'locale', 'created_at']);
  // toMatchObject also compares the length of arrays, so exactly one entry must come back.
  expect(await admin.listAuditLogs(1)).toMatchObject([{ action: 'csv_export' }]);
});

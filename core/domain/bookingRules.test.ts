import {
  actionsFor,
  bookingPaymentPresentation,
  effectiveStatus,
  settlementAfter,
  urgentStatus,
} from './bookingStatus';
import {
  canCustomerCancel,
  canCustomerReschedule,
  canOpenDispute,
  canProStart,
  canReconfirm,
  canReview,
  DEFAULT_RULES,
  earliestLeadHours,
  leadLabel,
  rulesFromSettings,
  withinReportWindow,
  type Permission,
  type RuledBooking,
} from './bookingRules';

const aBooking = (fields: Partial<RuledBooking> = {}): RuledBooking => ({
  status: 'accepted',
  expires_at: '2026-05-04T10:00:00Z',
  scheduled_start: '2026-05-04T18:00:00Z',
  ...fields,
});

const at = (time: string) => new Date(`2026-05-04T${time}Z`);
const answer = (permission: Permission) => (permission.allowed ? 'allowed' : permission.reason);

it.each([
  ['accepted', '15:00:00.000', 'allowed'], // The cut-off itself still counts.
  ['accepted', '15:00:00.001', 'CANCELLATION_WINDOW_PASSED'],
  ['pending', '09:59:59.999', 'allowed'],
  ['pending', '10:00:00.000', 'INVALID_TRANSITION'], // Expired, though still stored as pending.
  ['completed', '08:00:00.000', 'INVALID_TRANSITION'],
] as const)('cancelling a booking that is %s at %s: %s', (status, time, expected) => {
  expect(answer(canCustomerCancel(aBooking({ status }), DEFAULT_RULES, at(time)))).toBe(expected);
});

it.each([
  [{ status: 'pending', customer_reschedule_count: 5 }, 'allowed'],
  [{ customer_reschedule_count: 1 }, 'allowed'],
  [{ customer_reschedule_count: 2 }, 'RESCHEDULE_LIMIT'],
  [{ scheduled_start: '2026-05-04T11:59:59Z' }, 'RESCHEDULE_WINDOW_PASSED'],
  [{ requested_start: 'soon' }, 'REQUEST_PENDING'],
  [{ proposed_start: 'soon', requested_start: 'soon' }, 'PROPOSAL_PENDING'],
  [{ status: 'in_progress' }, 'INVALID_TRANSITION'],
] as const)('moving a booking with %o: %s', (fields, expected) => {
  expect(answer(canCustomerReschedule(aBooking(fields), DEFAULT_RULES, at('09:00:00')))).toBe(
    expected,
  );
});

it('opens and closes each window at its very limits', () => {
  const start = at('18:00:00').getTime();
  const day = 86_400_000;
  const completed = aBooking({ status: 'completed', completed_at: '2026-05-04T18:00:00Z' });

  expect(canReview(completed, false, DEFAULT_RULES, start + 30 * day)).toBe(true);
  expect(canReview(completed, false, DEFAULT_RULES, start + 30 * day + 1)).toBe(false);
  expect(canReview(completed, true, DEFAULT_RULES, start)).toBe(false);
  expect(canReview(aBooking({ status: 'completed' }), false, DEFAULT_RULES, start)).toBe(false);

  expect(canOpenDispute(completed, DEFAULT_RULES, start + 7 * day)).toBe(true);
  expect(canOpenDispute(completed, DEFAULT_RULES, start + 7 * day + 1)).toBe(false);
  expect(canOpenDispute(aBooking(), DEFAULT_RULES, start - 1)).toBe(false);
  expect(canOpenDispute(aBooking(), DEFAULT_RULES, start)).toBe(true);

  expect(canProStart(aBooking(), start - 3_600_001)).toBe(false);
  expect(canProStart(aBooking(), start - 3_600_000)).toBe(true);

  expect(canReconfirm(aBooking(), start - day - 1)).toBe(false);
  expect(canReconfirm(aBooking(), start - day)).toBe(true);
  expect(canReconfirm(aBooking(), start)).toBe(false);

  expect(withinReportWindow(start, start + 30 * day)).toBe(false);
  expect(withinReportWindow(start, start + 30 * day - 1)).toBe(true);
});

it('shows a request as expired from its very expiry on', () => {
  const expires_at = '2026-05-04T10:00:00Z';
  expect(effectiveStatus({ status: 'pending', expires_at }, at('10:00:00'))).toBe('expired');
  expect(urgentStatus({ status: 'open', expires_at }, at('10:00:00').getTime())).toBe('expired');
  expect(urgentStatus({ status: 'open', expires_at }, at('09:59:59'))).toBe('open');
  expect(urgentStatus({ status: 'open', expires_at: 'unknown' }, at('10:00:00'))).toBe('open');
  expect(urgentStatus({ status: 'taken', expires_at }, at('11:00:00'))).toBe('taken');
});

it('takes only numbers from the settings', () => {
  const rules = rulesFromSettings({
    cancellation_cutoff_hours: 0,
    max_advance_days: '60',
    other: 1,
  });
  expect(rules).toEqual({ ...DEFAULT_RULES, cancellation_cutoff_hours: 0 });
  expect(rulesFromSettings(null)).toEqual(DEFAULT_RULES);
});

it.each([
  ['completed', 'settled', false, 'settled'],
  ['completed', 'not_due', true, 'cash_declared'],
  ['completed', 'not_due', false, 'awaiting_cash_declaration'],
  ['disputed', 'settled', true, 'on_hold'],
  ['expired', 'not_due', false, 'void'],
  ['in_progress', 'settled', true, 'not_due'],
] as const)('a booking now %s, payment %s, cash %s: %s', (status, settlement, cash, expected) => {
  expect(settlementAfter(status, settlement, cash)).toBe(expected);
});

it('asks a client to pay nothing for a booking that never began', () => {
  const started = { started_at: '2026-05-04T18:00:00Z' };
  expect(bookingPaymentPresentation({}, 'cancelled').notice).toBe('booking.nothingToPay');
  expect(bookingPaymentPresentation(started, 'cancelled').notice).toBe('booking.paymentReview');
});

it('offers each side its own actions', () => {
  expect(actionsFor('customer', 'accepted')).toEqual(['cancel', 'dispute']);
  expect(actionsFor('professional', 'cancelled')).toEqual([]);
  expect(actionsFor('admin', 'disputed')).toEqual(['completed', 'cancelled']);
});

it('words the least notice', () => {
  expect(earliestLeadHours({ min_lead_time_hours: 0 }, 90)).toBe(1.5);
  expect(earliestLeadHours({ min_lead_time_hours: 0 }, -60)).toBe(0);
  expect([leadLabel(90, 'fr'), leadLabel(59.6, 'fr')]).toEqual(['90 min', '1 h']);
  expect([leadLabel(120, 'ar'), leadLabel(60, 'es'), leadLabel(180, 'en')]).toEqual([
    'ساعتين',
    '1 hora',
    '3 hours',
  ]);
});

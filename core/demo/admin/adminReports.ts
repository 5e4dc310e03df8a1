/*
 * Answers the administration's calls about incident reports and works out the figures of the house
 * from the rows of the demo store. Each method first calls reviewerId or adminId from the frame,
 * so that a refusal there ends the call before anything is read. An action on a report passes
 * through nextStatus, which either gives the new status or fails; the report is then changed in
 * place and an event is added, which getReport hands out with it. The figures are computed anew at
 * each call, so no counters have to be kept in step.
 */
import type { AdminReportsApi } from '@/core/api/contract';
import type { AdminStats, IncidentReport, Payment, ReportAction } from '@/core/api/records';
import { blocksSlot } from '@/core/domain/bookingStatus';
import type { SettlementStatus } from '@/core/domain/types';
import type { DemoStore } from '../DemoStore';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { clone, iso } from '../store/rows';
import { closedState } from '../topLevel/closure';

/** Problems that people reported, and the figures of the whole house. */
export function demoAdminReports({ store, reviewerId, adminId }: DemoFrame): AdminReportsApi {
  return {
    listReports: async (status) => {
      reviewerId();
      // Without a status every report passes. The filter has already made a new array, so reverse
      // puts the last stored rows first without disturbing the store.
      return clone(store.reports.filter((row) => !status || row.status === status)).reverse();
    },

    getReport: async (id) => {
      reviewerId();
      const report = store.reports.find((row) => row.id === id);
      // An unknown id is an answer here, while reportAction fails on it.
      if (!report) return null;
      return clone({ report, events: store.reportEvents.filter((row) => row.report_id === id) });
    },

    reportAction: async (id, action, typed) => {
      const actorId = reviewerId();
      const report = store.reports.find((row) => row.id === id) ?? fail('NOT_FOUND');
      const note = typed?.trim() || null;
      // This must come before the writes: nextStatus throws on a forbidden step, and the report
      // and its events then stay as they were.
      const status = nextStatus(report, action, note);
      const now = iso();
      if (status === 'resolved' || status === 'dismissed') {
        Object.assign(report, { resolution: note, decided_by: actorId, decided_at: now });
      }
      report.status = status;
      report.updated_at = now;
      store.reportEvents.push({
        id: store.nextId(),
        report_id: id,
        actor_id: actorId,
        action: action === 'take' ? 'taken' : action,
        note,
        created_at: now,
      });
      return clone(report);
    },

    // The demo keeps no files.
    getReportAttachmentUrl: async () => {
      reviewerId();
      return fail('NOT_FOUND');
    },

    stats: async () => {
      adminId();
      return adminStats(store);
    },

    closeBooking: async () => {
      reviewerId();
      return closedState();
    },
  };
}

function nextStatus(
  { status }: IncidentReport,
  action: ReportAction,
  note: string | null,
): IncidentReport['status'] {
  const isOpen = status === 'open' || status === 'in_review';
  switch (action) {
    case 'take':
      // Only an untouched report can be taken, so a second take fails.
      return status === 'open' ? 'in_review' : fail('INVALID_TRANSITION');
    case 'note':
      return note ? status : fail('REASON_REQUIRED');
    case 'resolved':
    case 'dismissed':
      if (!isOpen) fail('INVALID_TRANSITION');
      // The note was trimmed before, so blanks don't count: nine characters fail, ten pass.
      return note && note.length >= 10 ? action : fail('REASON_REQUIRED');
    case 'reopened':
      // A closed report comes back as in_review, not as open, and so can't be taken once more.
      return !isOpen && note ? 'in_review' : fail('INVALID_TRANSITION');
  }
}

function adminStats(store: DemoStore): AdminStats {
  const { bookings, profiles, professionals, payments } = store;
  const sum = (
    field: 'amount_cents' | 'commission_due_cents',
    isMeant: (row: Payment) => boolean,
  ) => payments.filter(isMeant).reduce((total, row) => total + row[field], 0);
  // Builds the test that sum expects from a list of statuses, as in settles('on_hold').
  const settles =
    (...statuses: SettlementStatus[]) =>
    (row: Payment) =>
      statuses.includes(row.status);

  // Only statuses that occur get a key, so readers must allow for a missing one.
  const bookings_by_status: AdminStats['bookings_by_status'] = {};
  for (const { status } of bookings) {
    bookings_by_status[status] = (bookings_by_status[status] ?? 0) + 1;
  }
  return {
    bookings_by_status,
    bookings_total: bookings.length,
    customers_total: profiles.filter((row) => row.role === 'customer').length,
    professionals_total: professionals.length,
    professionals_approved: professionals.filter((row) => row.status === 'approved').length,
    professionals_pending: professionals.filter((row) => row.status === 'pending').length,
    open_disputes: store.disputes.filter(
      ({ status }) => status === 'open' || status === 'in_review',
    ).length,
    reported_reviews: store.reviews.filter((row) => row.status === 'reported').length,
    completed_volume_cents: sum(
      'amount_cents',
      settles('awaiting_cash_declaration', 'cash_declared', 'settled'),
    ),
    cash_declared_volume_cents: sum(
      'amount_cents',
      (row) => row.cash_declared_at !== null && row.status !== 'void',
    ),
    commission_estimated_cents: sum('commission_due_cents', (row) => {
      const booking = store.booking(row.booking_id);
      // A payment whose booking is gone adds nothing to the estimate.
      return booking !== undefined && blocksSlot(booking.status);
    }),
    commission_due_cents: sum(
      'commission_due_cents',
      settles('awaiting_cash_declaration', 'cash_declared'),
    ),
    commission_collected_cents: sum('commission_due_cents', settles('settled')),
    commission_on_hold_cents: sum('commission_due_cents', settles('on_hold')),
  };
}

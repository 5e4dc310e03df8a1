/*
 * Takes a dispute from open through review to a decision that also sets the status of its booking.
 * Moderators may take disputes and propose an outcome, but only an administrator decides. `find`
 * enforces the status each step starts from, and `reasonOf` the written reason for proposals and
 * decisions.
 */
import type { AdminBookingsApi } from '@/core/api/contract';
import type { Dispute, ReportStatus } from '@/core/api/records';
import { cutText } from '@/core/domain/cutText';
import { uuid } from '@/core/domain/ids';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { clone, iso } from '../store/rows';

type DisputesApi = Pick<
  AdminBookingsApi,
  'listDisputes' | 'takeDispute' | 'resolveDispute' | 'proposeDisputeResolution'
>;

/**
 * Counted after trimming, so four letters between blanks are still too short.
 */
const MIN_REASON = 5;
const undecided: readonly ReportStatus[] = ['open', 'in_review'];

export function demoAdminDisputes({ store, reviewerId, adminId }: DemoFrame): DisputesApi {
  // A dispute in the wrong status gets the same error as an unknown id, so one that is decided
  // can't be decided again.
  const find = (id: string, statuses: readonly ReportStatus[]): Dispute =>
    store.disputes.find((row) => row.id === id && statuses.includes(row.status)) ??
    fail('DISPUTE_NOT_FOUND');

  const reasonOf = (typed: string): string => {
    const reason = typed.trim();
    return reason.length < MIN_REASON ? fail('REASON_REQUIRED') : reason;
  };

  return {
    listDisputes: async () => {
      reviewerId();
      return store.disputes
        .map((row) => {
          const booking = store.booking(row.booking_id);
          // The last proposal wins, and it is shown only while the dispute is undecided.
          const proposal = store.disputeProposals.findLast((made) => made.dispute_id === row.id);
          return clone({
            ...row,
            booking_reference: booking?.reference ?? '',
            service_name: booking?.service_name ?? '',
            proposal: (undecided.includes(row.status) && proposal) || null,
          });
        })
        .reverse();
    },

    takeDispute: async (id) => {
      const actorId = reviewerId();
      // Only an open dispute can be taken, so a second attempt fails.
      const dispute = find(id, ['open']);
      dispute.status = 'in_review';
      store.audit(actorId, 'dispute_in_review', 'disputes', id);
      return clone(dispute);
    },

    resolveDispute: async (id, decision, outcome, typed) => {
      const actorId = adminId();
      const resolution = reasonOf(typed);
      const dispute = find(id, undecided);
      // The booking goes first because it may refuse the outcome. The error then leaves the
      // dispute undecided, with nothing audited or sent.
      const booking = store.setStatus(
        dispute.booking_id,
        outcome,
        { id: actorId, role: 'admin' },
        `Litige clôturé : ${resolution}`,
      );
      Object.assign(dispute, {
        status: decision === 'uphold' ? 'resolved' : 'dismissed',
        outcome,
        resolution,
        resolved_at: iso(),
      } satisfies Partial<Dispute>);
      store.audit(actorId, `dispute_${decision}`, 'disputes', id, { booking_outcome: outcome });
      store.notify(
        booking.customer_id,
        'dispute_resolved',
        'Réclamation traitée',
        resolution,
        booking.id,
      );
      return clone(dispute);
    },

    // Records advice only: neither the dispute nor its booking changes. Earlier proposals are
    // kept.
    proposeDisputeResolution: async (id, decision, outcome, typed) => {
      const actorId = reviewerId();
      const note = reasonOf(typed);
      // Called for its check alone, to refuse unknown or decided disputes.
      find(id, undecided);
      const proposal = {
        id: uuid(),
        dispute_id: id,
        proposed_by: actorId,
        decision,
        outcome,
        note: cutText(note, 2000),
        created_at: iso(),
      };
      store.disputeProposals.push(proposal);
      store.audit(actorId, 'dispute_proposal', 'disputes', id, {
        decision,
        booking_outcome: outcome,
      });
      return clone(proposal);
    },
  };
}

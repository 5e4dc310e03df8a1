/*
 * Resolves a professional, a client record or a booking to the account behind it, then reads or
 * changes the blocks between that account and the caller, or files a report. Each method goes
 * through `parties` first, so a target out of reach fails before anything is written. A block is a
 * row with a direction, blocker to blocked, and both directions can exist at once.
 */
import type { MessagesApi } from '@/core/api/contract';
import type { BlockStatus, BlockTarget } from '@/core/api/records';
import { PROFILE_REPORT_CATEGORIES } from '@/core/domain/profileReports';
import { addReport, reportReceipt, requireReportAllowed } from '../rules/addReport';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';

type BlocksApi = Pick<
  MessagesApi,
  | 'blockStatus'
  | 'block'
  | 'unblock'
  | 'accountBlockStatus'
  | 'blockAccount'
  | 'unblockAccount'
  | 'reportProfile'
>;

/** How one account keeps another away, and tells us about them. */
export function demoAccountBlocks({ store, user, myParty }: DemoFrame): BlocksApi {
  function accountOf({ kind, id }: BlockTarget, userId: string): string | null {
    switch (kind) {
      // A professional who is not approved can still be named by a customer who has a booking with
      // them.
      case 'professional': {
        const isMet = store.bookingsOfCustomer(userId).some((row) => row.professional_id === id);
        return isMet || store.professional(id)?.status === 'approved' ? id : null;
      }
      case 'client': {
        // The record must belong to the caller. One without a customer account gives null, which
        // `parties` turns into ACCOUNT_NOT_FOUND.
        const row = store.clients.find(
          (client) => client.id === id && client.professional_id === userId,
        );
        return row?.customer_id ?? null;
      }
      case 'booking':
        return myParty(id).otherId;
      default:
        return fail('VALIDATION');
    }
  }

  const parties = (target: BlockTarget): { userId: string; otherId: string } => {
    const userId = user().id;
    const otherId = accountOf(target, userId);
    return otherId && otherId !== userId ? { userId, otherId } : fail('ACCOUNT_NOT_FOUND');
  };

  // The caller's own block is looked up first, so when both have blocked each other the answer is
  // 'blocked_by_me'.
  const statusOf = (target: BlockTarget): BlockStatus => {
    const { userId, otherId } = parties(target);
    const blocks = (blocker: string, blocked: string) =>
      store.userBlocks.some((row) => row.blocker_id === blocker && row.blocked_id === blocked);
    if (blocks(userId, otherId)) return 'blocked_by_me';
    return blocks(otherId, userId) ? 'blocked' : 'none';
  };

  // Removes just the caller's direction. The answer is worked out afresh because the other's block
  // may remain, and then it is 'blocked'.
  const unblockAccount = async (target: BlockTarget): Promise<BlockStatus> => {
    const { userId, otherId } = parties(target);
    store.userBlocks = store.userBlocks.filter(
      (row) => row.blocker_id !== userId || row.blocked_id !== otherId,
    );
    return statusOf(target);
  };

  const blockAccount = async (target: BlockTarget): Promise<BlockStatus> => {
    const { userId, otherId } = parties(target);
    // Blocking twice must not add a second row.
    if (statusOf(target) !== 'blocked_by_me') {
      store.userBlocks.push({ blocker_id: userId, blocked_id: otherId });
    }
    return 'blocked_by_me';
  };

  return {
    accountBlockStatus: async (target) => statusOf(target),
    blockAccount,
    unblockAccount,
    blockStatus: async (id) => statusOf({ kind: 'booking', id }),
    block: (id) => blockAccount({ kind: 'booking', id }),
    unblock: (id) => unblockAccount({ kind: 'booking', id }),

    reportProfile: async (target, category, description) => {
      const { userId, otherId } = parties(target);
      if (!PROFILE_REPORT_CATEGORIES.includes(category)) fail('VALIDATION');
      const text = description.trim();
      if (text.length < 10) fail('DESCRIPTION_TOO_SHORT');
      if (text.length > 2000) fail('NOTES_TOO_LONG');
      // The test for an earlier report compares account and category, so the same account can be
      // reported again under another category.
      requireReportAllowed(
        store,
        userId,
        (row) => row.reported_id === otherId && row.category === category,
      );

      // Client records are looked up by their professional, so whoever reports one is the
      // professional. For a booking the role is the one held in it.
      const reporter_role =
        target.kind === 'booking'
          ? myParty(target.id).role
          : target.kind === 'client'
            ? 'professional'
            : 'customer';
      const report = addReport(store, {
        booking_id: null,
        reported_id: otherId,
        reporter_id: userId,
        reporter_role,
        professional_id: reporter_role === 'professional' ? userId : otherId,
        category,
        description: text,
        attachments: [],
      });
      store.notifyAdmins(
        'admin_message',
        category === 'safety' ? 'Signalement de profil : sécurité' : 'Profil signalé',
        `Signalement ${report.reference} — profil`,
      );
      return reportReceipt(report);
    },
  };
}

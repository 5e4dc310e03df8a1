/*
 * Serves the professional's side of team management: who belongs to the team, whether clients may
 * choose a member, and which member does a booking or block. The methods work on rows in the
 * shared store and find members through teamOf, so a professional reaches their own team only.
 * Reads take the id from user(), while writes take it from role('professional'). Checks come
 * before the change they guard, so a refused call leaves the row as it was.
 */
import type { ProPeopleApi } from '@/core/api/contract';
import type { TeamMember } from '@/core/api/records';
import { isActive } from '@/core/domain/bookingStatus';
import { cutText } from '@/core/domain/cutText';
import { toMs } from '@/core/domain/instants';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { addTeamMember, memberIsExpected } from '../rules/members';
import { clone } from '../store/rows';

type TeamApi = Pick<
  ProPeopleApi,
  'listTeam' | 'getTeamChoice' | 'setTeamChoice' | 'saveTeamMember' | 'assignTeamMember'
>;

/**
 * Inactive members count as well, since teamOf does not filter on is_active.
 */
const MAX_MEMBERS = 30;

export function demoProTeam({ store, user, role }: DemoFrame): TeamApi {
  const teamOf = (professionalId: string): TeamMember[] =>
    store.team.filter((row) => row.professional_id === professionalId);

  return {
    listTeam: async () => clone(teamOf(user().id)),
    getTeamChoice: async () => store.teamChoice.has(user().id),

    setTeamChoice: async (enabled) => {
      const { id } = role('professional');
      if (enabled) store.teamChoice.add(id);
      else store.teamChoice.delete(id);
      return enabled;
    },

    // Without an id this adds a member, with one it edits. As active defaults to true, an edit
    // that leaves it out also switches an inactive member back on.
    saveTeamMember: async ({ id: memberId, name: typed, active = true }) => {
      const { id } = role('professional');
      const name = cutText(typed.trim(), 40);
      if (!name) fail('INVALID_NAME');
      const team = teamOf(id);
      if (memberId === undefined) {
        if (team.length >= MAX_MEMBERS) fail('TEAM_FULL');
        return clone(addTeamMember(store, id, name, active));
      }

      const member = team.find((row) => row.id === memberId) ?? fail('NOT_FOUND');
      // Only the change from active to inactive is checked, so a member with work ahead can still
      // be renamed.
      if (member.is_active && !active && memberIsExpected(store, member)) fail('TEAM_MEMBER_BUSY');
      member.name = name;
      member.is_active = active;
      return clone(member);
    },

    assignTeamMember: async (itemId, memberId) => {
      const { id } = role('professional');
      const isMember = teamOf(id).some((row) => row.id === memberId && row.is_active);
      // Null takes the member off the item, so it needs no matching row in the team.
      if (memberId !== null && !isMember) fail('NOT_FOUND');

      const booking = store.booking(itemId);
      // A booking that is no longer active falls through to the search among blocks, which ends in
      // NOT_FOUND when no block has that id.
      if (booking?.professional_id === id && isActive(booking.status)) {
        // A request holds no time yet.
        const { status, scheduled_start: start, scheduled_end: end } = booking;
        if (status !== 'pending' && !store.slotFree(id, toMs(start), toMs(end), itemId, memberId)) {
          fail('SLOT_CONFLICT');
        }
        booking.team_member_id = memberId;
        return;
      }

      const block =
        store.blocks.find((row) => row.id === itemId && row.professional_id === id) ??
        fail('NOT_FOUND');
      // A block without a member closes the time for everyone.
      const isWide = block.kind === 'block' && memberId === null;
      const [start, end] = [toMs(block.starts_at), toMs(block.ends_at)];
      if (!store.slotFree(id, start, end, itemId, memberId, isWide)) fail('SLOT_CONFLICT');
      block.team_member_id = memberId;
    },
  };
}

/*
 * Moves people through a salon's membership: the salon issues a code, join turns a live code into
 * a pending request, and decide links the requester's account to a team row or turns them down.
 * The state is spread over store.team, which holds is_active, and the salon's invites and
 * requests, while changeMember records the linked user_id. workHere makes a professional a member
 * of their own salon without a code, and leave deactivates a row instead of removing it.
 */
import type { SalonTeamApi } from '@/core/api/contract';
import { uuid } from '@/core/domain/ids';
import { DAY_MS, toMs } from '@/core/domain/instants';
import { receivesInSalon } from '@/core/domain/professionalKind';
import type { DemoFrame } from '../frame';
import {
  activeMembers,
  addTeamMember,
  changeMember,
  memberIsExpected,
  memberSpokenFor,
  salonMembers,
} from '../rules/members';
import { fail } from '../store/fail';
import { clone, iso } from '../store/rows';

const INVITE_DAYS = 7;

type JoiningApi = Pick<
  SalonTeamApi,
  'workHere' | 'invite' | 'join' | 'decide' | 'leave' | 'memberships'
>;

/** How people come to work at a salon, and leave it. */
export function demoSalonJoining({ store, user }: DemoFrame): JoiningApi {
  const { salon } = store;
  return {
    workHere: async (enabled) => {
      const { id, first_name } = user();
      const own = salonMembers(store, id).find((member) => member.user_id === id);
      // own comes from salonMembers, so the row to switch is looked up again in store.team. With
      // no own member the id is undefined and nothing matches: enabling then adds one, disabling
      // does nothing.
      const row = store.team.find((member) => member.id === own?.id);
      if (row) row.is_active = enabled;
      else if (enabled)
        changeMember(store, addTeamMember(store, id, first_name).id, { user_id: id });
    },

    invite: async () => {
      const professional = store.professional(user().id);
      if (professional?.status !== 'approved' || !receivesInSalon(professional.kind)) {
        fail('FORBIDDEN');
      }
      const invite = {
        code: uuid().replaceAll('-', '').slice(0, 12).toUpperCase(),
        expires_at: iso(Date.now() + INVITE_DAYS * DAY_MS),
      };
      // One invite per salon: setting a new one replaces the former, whose code then stops
      // working.
      salon.invites.set(professional.id, invite);
      return clone(invite);
    },

    join: async (typed) => {
      const code = typed.replace(/\W/g, '').toUpperCase();
      const { id, first_name } = user();
      const [salonId] =
        [...salon.invites].find(
          ([, invite]) => invite.code === code && toMs(invite.expires_at) > Date.now(),
        ) ?? [];
      // With no match the empty array leaves salonId undefined, so unknown and expired codes get
      // the same answer as a salon's own code.
      if (!salonId || salonId === id) return { error: 'INVITE_INVALID' };

      const known = salon.requests.find((row) => row.salon === salonId && row.user === id);
      if (known) return { status: known.status };
      salon.requests.push({
        id: uuid(),
        salon: salonId,
        user: id,
        name: first_name,
        status: 'pending',
      });
      return { status: 'pending' };
    },

    decide: async (requestId, approve, memberId) => {
      const salonId = user().id;
      const request =
        salon.requests.find((row) => row.id === requestId && row.salon === salonId) ??
        fail('NOT_FOUND');
      if (request.status !== 'pending') return;
      if (approve) {
        const member = memberId
          ? (store.team.find((row) => row.id === memberId && row.professional_id === salonId) ??
            fail('NOT_FOUND'))
          : addTeamMember(store, salonId, request.name);
        changeMember(store, member.id, { user_id: request.user });
      }
      // Set last, so a memberId that fails the lookup leaves the request pending and open to
      // another decision.
      request.status = approve ? 'approved' : 'rejected';
    },

    leave: async (memberId) => {
      const row = memberSpokenFor(store, user().id, memberId);
      // Checked before either write, so a busy member keeps both their place and their client
      // access.
      if (memberIsExpected(store, row)) fail('TEAM_MEMBER_BUSY');
      row.is_active = false;
      changeMember(store, memberId, { can_view_clients: false });
    },

    memberships: async () => {
      const userId = user().id;
      const nameOf = (salonId: string) => store.professional(salonId)?.display_name ?? '';
      // Approved and rejected requests are left out; an approved person appears through the active
      // member row instead.
      return [
        ...activeMembers(store)
          .filter(({ member }) => member.user_id === userId)
          .map(({ of, member }) => ({
            member_id: member.id,
            salon_id: of.id,
            salon_name: of.display_name,
            name: member.name,
            status: 'active' as const,
          })),
        ...salon.requests
          .filter((row) => row.user === userId && row.status === 'pending')
          .map((row) => ({
            member_id: null,
            salon_id: row.salon,
            salon_name: nameOf(row.salon),
            name: row.name,
            status: 'pending' as const,
          })),
      ];
    },
  };
}

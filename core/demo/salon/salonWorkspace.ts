/*
 * Builds a salon's calendar and lets its people change what it shows. workspace joins bookings and
 * blocks into one list of appointments, cut down to the caller's own rows unless the caller is the
 * salon itself. absence adds a block that the next workspace call then includes, and settings
 * replaces a member's working details. These three check the right to act before they read out or
 * change anything.
 */
import type { SalonTeamApi } from '@/core/api/contract';
import { uuid } from '@/core/domain/ids';
import { toMs } from '@/core/domain/instants';
import type { DemoFrame } from '../frame';
import { changeMember, memberSpokenFor, salonMembers } from '../rules/members';
import { compareInstants } from '../store/compareInstants';
import { fail } from '../store/fail';
import { clone, iso } from '../store/rows';

type WorkspaceApi = Pick<
  SalonTeamApi,
  'workspace' | 'settings' | 'absence' | 'toReassign' | 'actionLog'
>;

/** A salon's day as those who work there see it, and each member's settings. */
export function demoSalonWorkspace({ store, user }: DemoFrame): WorkspaceApi {
  const { salon } = store;
  return {
    workspace: async (salonId) => {
      const userId = user().id;
      const owner = salonId === userId;
      const team = salonMembers(store, salonId);
      const own = team.filter((member) => member.is_active && member.user_id === userId);
      if (!owner && own.length === 0) fail('FORBIDDEN');
      // For the owner this lets every row through. For others the row's team_member_id must be one
      // of their active members, so unassigned rows stay hidden.
      const isShown = (row: { team_member_id?: string | null }) =>
        owner || own.some((member) => member.id === row.team_member_id);

      // Parts that a worker may not see raise no error: members shrink to their own, and requests
      // come out empty because the filter tests owner for each row.
      return {
        salon_id: salonId,
        salon_name: store.professional(salonId)?.display_name ?? '',
        owner,
        members: clone(owner ? team : own),
        requests: salon.requests
          .filter((row) => owner && row.salon === salonId && row.status === 'pending')
          .map(({ id, name, status }) => ({ id, name, status })),
        appointments: [
          ...store
            .bookingsOfPro(salonId)
            .filter(isShown)
            .map((row) => ({
              id: row.id,
              kind: 'kavo' as const,
              name: row.customer_first_name ?? '',
              service: row.service_name,
              start: row.scheduled_start,
              end: row.scheduled_end,
              member_id: row.team_member_id ?? null,
              status: row.status,
            })),
          ...store.blocks
            .filter((row) => row.professional_id === salonId && isShown(row))
            .map((row) => ({
              id: row.id,
              kind: row.kind,
              name: row.label,
              service: '',
              start: row.starts_at,
              end: row.ends_at,
              member_id: row.team_member_id ?? null,
              status: 'appointment',
            })),
        ].sort((a, b) => compareInstants(a.start, b.start)),
      };
    },

    settings: async (memberId, { specialty, order, clients, hours, services }) => {
      const salonId = user().id;
      const isOwn = store.team.some(
        (row) => row.id === memberId && row.professional_id === salonId,
      );
      if (!isOwn) fail('NOT_FOUND');
      // Both ends of the range are allowed, so 0 and 100 pass while -1 and 101 fail. As this
      // stands before changeMember, a refused call alters no settings.
      if (order < 0 || order > 100 || specialty.length > 160) fail('VALIDATION');
      // Copies keep later changes to the caller's hours and services out of the store.
      changeMember(store, memberId, {
        specialty,
        sort_order: order,
        can_view_clients: clients,
        weekly_hours: clone(hours),
        service_ids: [...services],
      });
    },

    absence: async (memberId, from, to) => {
      const row = memberSpokenFor(store, user().id, memberId);
      if (!row.is_active) fail('NOT_FOUND');
      const start = toMs(from);
      const end = toMs(to);
      // The negated form refuses an absence of zero length and also NaN, for which end <= start
      // would be false.
      if (!(end > start)) fail('INVALID_BLOCK');
      const salonId = row.professional_id;
      if (!store.slotFree(salonId, start, end, null, memberId)) fail('SLOT_CONFLICT');
      const id = uuid();
      // Times are written from the parsed numbers, so the block holds the interval that slotFree
      // was asked about.
      store.blocks.push({
        id,
        professional_id: salonId,
        starts_at: iso(start),
        ends_at: iso(end),
        kind: 'block',
        label: 'Indisponibilité',
        team_member_id: memberId,
        client_id: null,
        created_at: iso(),
      });
      return id;
    },

    // The demo follows neither absences nor what was done.
    toReassign: async () => [],
    actionLog: async () => [],
  };
}

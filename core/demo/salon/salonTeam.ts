/*
 * Implements a salon's team contract against the demo store: joining and leaving, absences, the
 * shared workspace, member settings and clients' favourites. The caller is read from user() inside
 * the methods that need it, and a salon's id is the id of its professional's account, so comparing
 * the two decides ownership. A member is held in two places: the row in store.team carries
 * is_active, and salon.members carries settings such as the linked user_id. spokenFor guards leave
 * and absence, which both the salon and the member may call.
 */
import type { SalonTeamApi } from '@/core/api/contract';
import type { Professional, SalonMember, TeamMember } from '@/core/api/records';
import { uuid } from '@/core/domain/ids';
import { DAY_MS, toMs } from '@/core/domain/instants';
import { receivesInSalon } from '@/core/domain/professionalKind';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { addTeamMember, memberIsExpected, salonMembers } from '../rules/members';
import { clone, iso } from '../store/rows';
import type { MemberSettings } from '../store/salonState';

const INVITE_DAYS = 7;

/** Who works at a salon, with which settings, and whom clients prefer. */
export function demoSalonTeam({ store, user }: DemoFrame): SalonTeamApi {
  const { salon } = store;

  // Merges into the stored settings, so a caller passes just the fields to change. A member
  // without settings starts from an empty object, as spreading undefined adds nothing.
  const changeMember = (id: string, fields: Partial<MemberSettings>): void =>
    void salon.members.set(id, { ...salon.members.get(id), ...fields });

  /** A member whom the account may speak for: as the salon, or as that person. */
  const spokenFor = (memberId: string): TeamMember => {
    const userId = user().id;
    const row = store.team.find(({ id }) => id === memberId) ?? fail('NOT_FOUND');
    // Two kinds of caller pass: the salon owning the row, and the person whose account is linked
    // to it in the settings. Anyone else gets the same NOT_FOUND as for an unknown id, so the
    // answer does not tell whether the member exists.
    const isTheirs =
      row.professional_id === userId || salon.members.get(row.id)?.user_id === userId;
    return isTheirs ? row : fail('NOT_FOUND');
  };

  /** Every active member of every salon, with the salon. */
  const activeMembers = (): { of: Professional; member: SalonMember }[] =>
    store.professionals.flatMap((of) =>
      salonMembers(store, of.id)
        .filter((member) => member.is_active)
        .map((member) => ({ of, member })),
    );

  return {
    workHere: async (enabled) => {
      const { id, first_name } = user();
      const own = salonMembers(store, id).find((member) => member.user_id === id);
      const row = store.team.find((member) => member.id === own?.id);
      // An existing row is switched on or off instead of replaced, which keeps its id and the
      // settings stored under it. Without a row, enabling adds one and links it through user_id,
      // the field by which the next call finds it; disabling has nothing to do.
      if (row) row.is_active = enabled;
      else if (enabled) changeMember(addTeamMember(store, id, first_name).id, { user_id: id });
    },

    invite: async () => {
      const professional = store.professional(user().id);
      if (professional?.status !== 'approved' || !receivesInSalon(professional.kind)) {
        fail('FORBIDDEN');
      }
      // A uuid without hyphens is 32 hexadecimal digits, of which the first 12 are kept in upper
      // case, the form that join compares with.
      const invite = {
        code: uuid().replaceAll('-', '').slice(0, 12).toUpperCase(),
        expires_at: iso(Date.now() + INVITE_DAYS * DAY_MS),
      };
      salon.invites.set(professional.id, invite);
      return clone(invite);
    },

    join: async (typed) => {
      // Strips spaces, hyphens and other non-word characters, so "ab12-cd34 ef56" is compared as
      // AB12CD34EF56.
      const code = typed.replace(/\W/g, '').toUpperCase();
      const { id, first_name } = user();
      const [salonId] =
        [...salon.invites].find(
          ([, invite]) => invite.code === code && toMs(invite.expires_at) > Date.now(),
        ) ?? [];
      if (!salonId || salonId === id) return { error: 'INVITE_INVALID' };

      // A person has at most one request per salon. Trying again reports its present status, so a
      // rejected request answers 'rejected' and is not reopened.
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
      // A decision is final: repeating an approval must not add a second team row.
      if (request.status !== 'pending') return;
      // With a memberId the account is linked to a row the salon already has, which keeps that
      // row's id; without one a new row is made under the requester's name.
      if (approve) {
        const member = memberId
          ? (store.team.find((row) => row.id === memberId && row.professional_id === salonId) ??
            fail('NOT_FOUND'))
          : addTeamMember(store, salonId, request.name);
        changeMember(member.id, { user_id: request.user });
      }
      request.status = approve ? 'approved' : 'rejected';
    },

    leave: async (memberId) => {
      const row = spokenFor(memberId);
      if (memberIsExpected(store, row)) fail('TEAM_MEMBER_BUSY');
      row.is_active = false;
      changeMember(memberId, { can_view_clients: false });
    },

    absence: async (memberId, start, end) => {
      const row = spokenFor(memberId);
      if (!row.is_active) fail('NOT_FOUND');
      const salonId = row.professional_id;
      if (!store.slotFree(salonId, toMs(start), toMs(end), null, memberId)) fail('SLOT_CONFLICT');
      const id = uuid();
      store.blocks.push({
        id,
        professional_id: salonId,
        starts_at: start,
        ends_at: end,
        kind: 'block',
        label: 'Indisponibilité',
        team_member_id: memberId,
        client_id: null,
        created_at: iso(),
      });
      return id;
    },

    memberships: async () => {
      const userId = user().id;
      const nameOf = (salonId: string) => store.professional(salonId)?.display_name ?? '';
      return [
        ...activeMembers()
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

    workspace: async (salonId) => {
      const userId = user().id;
      const owner = salonId === userId;
      const team = salonMembers(store, salonId);
      // A person may be linked to several rows in a salon, so own is a list; deactivated rows give
      // no access.
      const own = team.filter((member) => member.is_active && member.user_id === userId);
      if (!owner && own.length === 0) fail('FORBIDDEN');
      // Someone who is not the owner sees just the rows assigned to them. An unassigned row, with
      // null or undefined as team_member_id, matches no member and shows to the owner alone.
      const isShown = (row: { team_member_id?: string | null }) =>
        owner || own.some((member) => member.id === row.team_member_id);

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
        ],
      };
    },

    settings: async (memberId, { specialty, order, clients, hours, services }) => {
      const salonId = user().id;
      // Settings are for the salon to change, so the check is on professional_id and not through
      // spokenFor, which would let the linked member pass too.
      const isOwn = store.team.some(
        (row) => row.id === memberId && row.professional_id === salonId,
      );
      if (!isOwn) fail('NOT_FOUND');
      if (order < 0 || order > 100 || specialty.length > 160) fail('VALIDATION');
      changeMember(memberId, {
        specialty,
        sort_order: order,
        can_view_clients: clients,
        weekly_hours: clone(hours),
        service_ids: [...services],
      });
    },

    memberCards: async (salonId) =>
      store.teamChoice.has(salonId)
        ? salonMembers(store, salonId)
            .filter((member) => member.is_active)
            .map(memberCard)
        : [],

    favorites: async () => [...(salon.favorites.get(user().id) ?? [])],

    favorite: async (memberId, enabled) => {
      const { id } = user();
      const others = (salon.favorites.get(id) ?? []).filter((known) => known !== memberId);
      const isKnown = salon.favorites.get(id)?.includes(memberId);
      if (enabled && isKnown) return;
      salon.favorites.set(id, enabled ? [...others, memberId] : others);
    },

    favoriteCards: async () => {
      const favorites = salon.favorites.get(user().id) ?? [];
      // Favourites are matched against active members, so a deactivated one vanishes from the
      // cards while its id stays in the list and shows again once reactivated.
      return activeMembers()
        .filter(({ member }) => favorites.includes(member.id))
        .map(({ of, member }) => ({
          ...memberCard(member),
          salon_id: of.id,
          salon_name: of.display_name,
        }));
    },

    // The demo follows neither absences nor what was done.
    toReassign: async () => [],
    actionLog: async () => [],
  };
}

/**
 * Picks three fields so that the rest of the member, such as user_id, stays out of what clients
 * receive.
 */
const memberCard = ({ id, name, specialty }: SalonMember) => ({ id, name, specialty });

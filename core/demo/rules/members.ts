/*
 * Joins team rows with the settings that the salon state keeps apart, and answers from both who
 * may act for a member and whether that member can take a time. The join lays defaults over the
 * row and the stored settings over those, so a member without settings still reads as complete.
 * Each question goes back to the store's current rows, so a change counts from the next call.
 * Times come in as milliseconds and are turned into a day and a time of day to compare them with
 * working hours.
 */
import type { Professional, SalonMember, TeamMember } from '@/core/api/records';
import { blocksSlot, effectiveStatus, isActive } from '@/core/domain/bookingStatus';
import { zonedDay, zonedHm } from '@/core/domain/brandTime';
import { uuid } from '@/core/domain/ids';
import { toMs } from '@/core/domain/instants';
import { overlaps, weekdayOf } from '@/core/domain/zonedTime';
import type { DemoTables } from '../store/DemoTables';
import { fail } from '../store/fail';
import { iso } from '../store/rows';
import type { MemberSettings } from '../store/salonState';

/** A team row with the salon's settings for that person. */
const salonMember = (store: DemoTables, row: TeamMember): SalonMember => ({
  ...row,
  user_id: null,
  specialty: '',
  sort_order: 0,
  can_view_clients: false,
  weekly_hours: null,
  service_ids: [],
  ...store.salon.members.get(row.id),
});

/** Answers the live row. */
export function addTeamMember(
  store: DemoTables,
  professionalId: string,
  name: string,
  active = true,
): TeamMember {
  const member: TeamMember = {
    id: uuid(),
    professional_id: professionalId,
    name,
    is_active: active,
    created_at: iso(),
  };
  // The same object is stored and answered, so a later write to the answer changes the table. No
  // settings are written, which leaves the new member with the defaults of the join.
  store.team.push(member);
  return member;
}

/** Live settings, to read only. */
export const salonMembers = (store: DemoTables, salonId: string): SalonMember[] =>
  store.team.filter((row) => row.professional_id === salonId).map((row) => salonMember(store, row));

/** Every active member of every salon, with the salon. */
export const activeMembers = (store: DemoTables): { of: Professional; member: SalonMember }[] =>
  store.professionals.flatMap((of) =>
    salonMembers(store, of.id)
      .filter((member) => member.is_active)
      .map((member) => ({ of, member })),
  );

/**
 * Puts a merged object in place of the old one: fields left out keep their values, and a first
 * change creates the entry. A field passed as undefined does overwrite, and would then hide its
 * default too.
 */
export const changeMember = (
  store: DemoTables,
  id: string,
  fields: Partial<MemberSettings>,
): void => void store.salon.members.set(id, { ...store.salon.members.get(id), ...fields });

/** A member whom an account may speak for: as the salon, or as that person. */
export function memberSpokenFor(store: DemoTables, userId: string, memberId: string): TeamMember {
  const row = store.team.find(({ id }) => id === memberId) ?? fail('NOT_FOUND');
  const isTheirs =
    row.professional_id === userId || store.salon.members.get(row.id)?.user_id === userId;
  // A member who exists but belongs to others gives the same code as a missing one, so the answer
  // does not reveal that the id exists.
  return isTheirs ? row : fail('NOT_FOUND');
}

/**
 * Whether one team member can take a time (in milliseconds): active, at work by their own hours,
 * and not busy as the same person at another salon.
 */
export function demoMemberAvailable(
  store: DemoTables,
  memberId: string,
  start: number,
  end: number,
  excludedId?: string | null,
  serviceId?: string | null,
): boolean {
  const row = store.team.find(({ id }) => id === memberId);
  if (!row?.is_active) return false;
  const member = salonMember(store, row);
  // An empty service list means no restriction. The check is also skipped when the caller names no
  // service.
  if (serviceId && member.service_ids.length > 0 && !member.service_ids.includes(serviceId)) {
    return false;
  }
  // Null hours mean no limit, whereas an empty list holds no window to match and so refuses any
  // time.
  if (member.weekly_hours && !worksThen(member.weekly_hours, start, end)) return false;
  // Without a linked account the person's cards cannot be found, so bookings are not looked at,
  // not even those on this card.
  return !member.user_id || !isBusyAnywhere(store, member.user_id, start, end, excludedId);
}

function worksThen(
  hours: NonNullable<SalonMember['weekly_hours']>,
  start: number,
  end: number,
): boolean {
  const day = zonedDay(start);
  // Windows belong to a single weekday, so a time that starts on one day and ends on another is
  // refused.
  if (zonedDay(end) !== day) return false;
  const weekday = weekdayOf(day);
  const from = zonedHm(start);
  const to = zonedHm(end);
  // One window must hold the whole time, edges included: with 09:00 to 12:00 and 12:00 to 18:00, a
  // visit from 11:30 to 12:30 fits neither.
  return hours.some((window) => window.day === weekday && window.start <= from && to <= window.end);
}

function isBusyAnywhere(
  store: DemoTables,
  userId: string,
  start: number,
  end: number,
  excludedId?: string | null,
): boolean {
  // One account can have a card at several salons; a booking or a block on any of them makes the
  // person busy. The excluded id is compared with both kinds, so an entry being moved does not
  // collide with itself.
  const cards = store.team.filter(({ id }) => store.salon.members.get(id)?.user_id === userId);
  return cards.some(
    (card) =>
      store
        .bookingsOfPro(card.professional_id)
        .some(
          (booking) =>
            booking.team_member_id === card.id &&
            booking.id !== excludedId &&
            blocksSlot(booking.status) &&
            overlaps(booking.scheduled_start, booking.scheduled_end, start, end),
        ) ||
      store.blocks.some(
        (block) =>
          block.team_member_id === card.id &&
          block.id !== excludedId &&
          overlaps(block.starts_at, block.ends_at, start, end),
      ),
  );
}

/** Whether anything is still planned with that person. */
export function memberIsExpected(store: DemoTables, { id, professional_id }: TeamMember): boolean {
  // Ends are compared, not starts, so a visit under way still counts.
  const now = Date.now();
  return (
    store
      .bookingsOfPro(professional_id)
      .some(
        (row) =>
          row.team_member_id === id &&
          isActive(effectiveStatus(row)) &&
          toMs(row.scheduled_end) > now,
      ) || store.blocks.some((row) => row.team_member_id === id && toMs(row.ends_at) > now)
  );
}

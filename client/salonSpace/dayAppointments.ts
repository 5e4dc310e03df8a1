import type { WorkspaceAppointment } from '@/core/api/records';
import { localDay } from '@/core/domain/zonedTime';

const OFF = ['cancelled', 'rejected', 'expired'];

/** What a member has on a day. Owners, who work in their own salon too, are sent everybody's. */
export const dayAppointments = (
  appointments: readonly WorkspaceAppointment[],
  day: string,
  memberId: string,
): WorkspaceAppointment[] =>
  appointments.filter(
    ({ start, status, member_id }) =>
      localDay(start) === day && member_id === memberId && !OFF.includes(status),
  );

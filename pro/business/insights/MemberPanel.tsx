/*
 * Lists what each team member brought in, from the bookings and the team, and disappears when
 * there is nobody to list.
 */
import type { ProBookingView } from '@/core/api/records';
import { AmountRow, Panel, revenueByMember, usePro, useTeam } from '@/pro/kit';

import { insightsText } from './insightsText';

export interface MemberPanelProps {
  bookings: readonly ProBookingView[];
  now: number;
}

export function MemberPanel({ bookings, now }: MemberPanelProps) {
  const { locale, money } = usePro();
  const { team } = insightsText(locale);
  // The team hook runs inside the arguments, hence before the early return, as the order of hooks
  // must not vary.
  const members = revenueByMember(bookings, useTeam().all, new Date(now));
  if (members.length === 0) return null;
  return (
    <Panel title={team.statsTitle} hint={team.statsSub}>
      {members.map(({ name, count, amount }, index) => (
        <AmountRow key={index} label={name} count={count} value={money(amount)} />
      ))}
    </Panel>
  );
}

/*
 * Draws one team member as a name with a line of labelled figures below it, joined by dots.
 */
import { View } from 'react-native';

import type { SalonStats } from '@/core/api/records';
import { usePro } from '@/pro/kit';
import { T } from '@/shell/ui';

import { insightsText } from './insightsText';
import { percent } from './percent';

/** What one person of the team has done. */
export function MemberLine({ member }: { member: SalonStats['members'][number] }) {
  const { locale, money } = usePro();
  const { adv } = insightsText(locale);
  // The order here is the order on screen. Labels come before their values, and a return rate of
  // null reads as a dash, which `percent` takes care of.
  const figures = [
    `${adv.visits} ${member.visits}`,
    `${adv.amount} ${money(member.amount_cents)}`,
    `${adv.clients} ${member.clients}`,
    `${adv.returnCol} ${percent(member.return_pct)}`,
    `${adv.cancelCol} ${member.cancelled}`,
    `${adv.noShowCol} ${member.no_show}`,
  ];
  return (
    <View>
      <T>{member.name}</T>
      <T variant="small" color="textMuted">
        {figures.join(' · ')}
      </T>
    </View>
  );
}

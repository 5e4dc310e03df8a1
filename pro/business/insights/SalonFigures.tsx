/*
 * Lays out the salon statistics that were already counted elsewhere: a grid of figures, then
 * revenue by service, then a line for each active person. It only formats, so a rate is never
 * recomputed from the counts next to it. Missing services leave a message in place of their
 * heading, while missing members leave nothing at all.
 */
import { StyleSheet, View } from 'react-native';

import type { SalonStats } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { AmountRow, Stat, StatGrid, usePro, useServiceLabel } from '@/pro/kit';
import { T } from '@/shell/ui';

import { insightsText } from './insightsText';
import { MemberLine } from './MemberLine';
import { countWithPct, percent } from './percent';

export function SalonFigures({ stats }: { stats: SalonStats }) {
  const { locale, money } = usePro();
  const { adv } = insightsText(locale);
  // Gives the function that turns a stored service name into the text shown. The stored name
  // itself stays the key of the row, so it has to be unique within the list.
  const serviceLabel = useServiceLabel();
  // Someone with bookings but no visit yet stays in the list; only those with neither are left
  // out.
  const members = stats.members.filter(({ visits, booked }) => visits > 0 || booked > 0);
  // Null is shown as a dash. The check is for null alone, so a gap of 0 days would still go
  // through `gapValue`.
  const gap = stats.avg_gap_days;
  return (
    <View style={styles.figures}>
      <StatGrid>
        <Stat label={adv.visits} value={stats.visits} />
        <Stat label={adv.revenue} value={money(stats.revenue_cents)} />
        <Stat label={adv.seen} value={stats.clients_seen} />
        <Stat label={adv.newClients} value={stats.new_clients} />
        <Stat label={adv.returnRate} value={percent(stats.return_pct)} hint={adv.returnHint} />
        <Stat
          label={adv.retention}
          value={percent(stats.retention_pct)}
          hint={adv.retentionHint(stats.previous_clients)}
        />
        <Stat label={adv.inactive} value={stats.inactive_clients} hint={adv.inactiveHint} />
        <Stat label={adv.gap} value={gap === null ? '—' : adv.gapValue(gap)} hint={adv.gapHint} />
        <Stat
          label={adv.cancel}
          value={countWithPct(stats.cancelled, percent(stats.cancel_pct))}
          hint={adv.kavoBase(stats.kavo_booked)}
        />
        <Stat
          label={adv.noShow}
          value={countWithPct(stats.no_show, percent(stats.no_show_pct))}
          hint={adv.kavoHint(stats.kavo_booked)}
        />
      </StatGrid>
      {stats.services.length === 0 ? (
        <T color="textMuted">{adv.none}</T>
      ) : (
        <T variant="bodyStrong" role="heading">
          {adv.services}
        </T>
      )}
      {stats.services.map(({ name, count, amount_cents }) => (
        <AmountRow
          key={name}
          label={serviceLabel(name)}
          count={count}
          value={money(amount_cents)}
        />
      ))}
      {members.length > 0 && (
        <T variant="bodyStrong" role="heading">
          {adv.members}
        </T>
      )}
      {members.map((member) => (
        <MemberLine key={member.id} member={member} />
      ))}
    </View>
  );
}

/**
 * Depends on spacing alone and on no colour of the theme, so it can be created once, outside the
 * component.
 */
const styles = StyleSheet.create({ figures: { gap: spacing.sm } });

/*
 * Draws one month of revenue as a name, an amount with its count, and a bar whose width is
 * relative to the best month. The scale and the choice to show commission come from the caller, so
 * that all bars in a list can be compared. To assistive technology the whole block is a single
 * image with a spoken label.
 */
import { View } from 'react-native';

import { dateFormatter } from '@/core/domain/formatters';
import type { MonthRevenue } from '@/core/domain/statistics';
import { radius, spacing } from '@/core/domain/theme';
import { languageTag } from '@/core/i18n/locales';
import { safeFormat, usePro } from '@/pro/kit';
import { makeStyles } from '@/shell/theme';
import { T } from '@/shell/ui';

import { insightsText } from './insightsText';

/**
 * `largestCents` divides the amount and must therefore be above zero. With 10,000 against 30,000
 * the bar is 33% wide, after rounding.
 */
export interface MonthBarProps {
  month: MonthRevenue;
  /** What a full bar stands for. */
  largestCents: number;
  showsCommission: boolean;
}

export function MonthBar({ month, largestCents, showsCommission }: MonthBarProps) {
  const styles = useStyles();
  const { tx, locale, money } = usePro();
  const t = insightsText(locale);
  const { count, amount_cents, commission_cents, payout_cents } = month;

  // UTC has to match the Z of the date built below. The middle of the month at noon is far from
  // either end, so the name cannot slip to a neighbouring month.
  const format = dateFormatter(languageTag(locale), {
    month: 'long',
    year: 'numeric',
    timeZone: 'UTC',
  });
  const name = safeFormat(format, `${month.month}-15T12:00:00Z`);
  const amount = money(amount_cents);
  const shares = [
    `${t.paid} ${amount}`,
    `${t.commission} ${money(commission_cents)}`,
    `${t.kept} ${money(payout_cents)}`,
  ].join(' · ');

  // Grouped under one label, so a screen reader does not go through the parts. The split into
  // commission and payout is not in that label.
  return (
    <View
      accessible
      role="img"
      aria-label={[name, amount, tx.cash.totalHint(count)].join(', ')}
      style={styles.month}
    >
      <View style={styles.line}>
        <T style={styles.name}>{name}</T>
        <T variant="bodyStrong" style={styles.amount}>{`${amount} · ${count}`}</T>
      </View>
      <View style={styles.track}>
        <View
          style={[styles.bar, { width: `${Math.round((amount_cents * 100) / largestCents)}%` }]}
        />
      </View>
      {showsCommission && (
        <T variant="small" color="textMuted">
          {shares}
        </T>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  month: { gap: spacing.xs, paddingVertical: spacing.xs },
  line: { flexDirection: 'row', gap: spacing.md },
  name: { flex: 1 },
  amount: { fontVariant: ['tabular-nums'] },
  track: {
    height: 8,
    overflow: 'hidden',
    borderRadius: radius.pill,
    backgroundColor: colors.border,
  },
  // From where the reading starts, in Arabic too.
  bar: { height: 8, borderRadius: radius.pill, backgroundColor: colors.accent },
}));

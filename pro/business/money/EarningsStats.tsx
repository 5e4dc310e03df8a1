import type { EarningsSummary, ProBookingView } from '@/core/api/records';
import { onHoldTotal } from '@/core/domain/statistics';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Stat, StatGrid, usePro } from '@/pro/kit';

export interface EarningsStatsProps {
  summary: EarningsSummary;
  bookings: readonly ProBookingView[];
}

/** Everything earned through the app, from the first day on. */
export function EarningsStats({ summary, bookings }: EarningsStatsProps) {
  const { t } = useI18n();
  const { tx, money } = usePro();
  const texts = tx.earnings;
  const onHold = onHoldTotal(bookings);
  const commission = summary.commission_due_cents + summary.commission_settled_cents;
  return (
    <StatGrid>
      <Stat label={texts.statDone} value={summary.completed_count} />
      <Stat label={texts.statGross} value={money(summary.gross_cents)} hint={texts.statGrossHint} />
      <Stat
        label={texts.statToDeclare}
        value={summary.awaiting_declaration_count}
        hint={texts.statToDeclareHint}
      />
      {onHold.count > 0 && (
        <Stat
          label={t('proMoney.onHold')}
          value={money(onHold.amount_cents)}
          hint={t('proMoney.onHoldHint')}
        />
      )}
      {commission > 0 && (
        <Stat label={texts.statLegacy} value={money(commission)} hint={texts.statLegacyHint} />
      )}
    </StatGrid>
  );
}

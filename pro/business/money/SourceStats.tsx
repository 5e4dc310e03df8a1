import type { CashSummary } from '@/core/api/records';
import { Stat, usePro } from '@/pro/kit';

/** For a `StatGrid`: what was collected without the app, and through it. */
export function SourceStats({ summary }: { summary: CashSummary }) {
  const { tx, money } = usePro();
  return (
    <>
      <Stat
        label={tx.cash.outside}
        value={money(summary.outside_cents)}
        hint={tx.cash.totalHint(summary.outside_count)}
      />
      <Stat
        label={tx.cash.kavo}
        value={money(summary.kavo_cents)}
        hint={tx.cash.totalHint(summary.kavo_count)}
      />
    </>
  );
}

import type { CashSummary } from '@/core/api/records';
import { Panel, StatGrid, usePro } from '@/pro/kit';
import { Button } from '@/shell/ui';

import { DeclaredStats } from './DeclaredStats';
import { SourceStats } from './SourceStats';
import { useDeclaredSplit } from './useDeclaredSplit';

export interface MonthPanelProps {
  summary: CashSummary;
  go: (href: string) => void;
}

/** The cash register's figures since the first of the month. */
export function MonthPanel({ summary, go }: MonthPanelProps) {
  const { tx } = usePro();
  const split = useDeclaredSplit(summary);
  if (!split) return null;
  return (
    <Panel title={tx.cash.month} hint={tx.cash.monthHint}>
      <StatGrid>
        <DeclaredStats split={split} />
        <SourceStats summary={summary} />
      </StatGrid>
      <Button
        variant="secondary"
        icon="wallet-outline"
        title={tx.cash.seeCash}
        onPress={() => go('/pro/caisse')}
      />
    </Panel>
  );
}

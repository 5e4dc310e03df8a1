import type { CashSummary } from '@/core/api/records';
import { AmountRow, Panel, Stat, StatGrid, usePro, useTeam } from '@/pro/kit';

import { SourceStats } from './SourceStats';

/** Where the day's money came from, how it was paid, and who earned it. */
export function DayBreakdown({ summary }: { summary: CashSummary }) {
  const { tx, money } = usePro();
  const { all, nameOf } = useTeam();
  return (
    <>
      <StatGrid>
        <SourceStats summary={summary} />
        <Stat label={tx.cash.walkIns} value={summary.walk_in_count} />
      </StatGrid>
      {summary.count > 0 && (
        <Panel title={tx.cash.byMethod}>
          {summary.by_method.map(({ method, count, cents }) => (
            <AmountRow
              key={method}
              label={tx.cash.methods[method]}
              count={count}
              value={money(cents)}
            />
          ))}
        </Panel>
      )}
      {summary.count > 0 && all.length > 0 && (
        <Panel title={tx.cash.byMember}>
          {summary.by_member.map(({ team_member_id, name, count, cents }) => (
            <AmountRow
              key={team_member_id}
              label={name ?? nameOf(team_member_id) ?? tx.cash.nobody}
              count={count}
              value={money(cents)}
            />
          ))}
        </Panel>
      )}
    </>
  );
}

import type { CashSummary } from '@/core/api/records';
import { StatGrid, usePro, useProBookings } from '@/pro/kit';
import { layoutText } from '@/pro/texts';
import { Button, Gap, Query } from '@/shell/ui';

import { DeclaredStats } from './DeclaredStats';
import { useDeclaredSplit } from './useDeclaredSplit';

export interface DayTotalsProps {
  summary: CashSummary;
  go: (href: string) => void;
}

export function DayTotals({ summary, go }: DayTotalsProps) {
  const { locale } = usePro();
  const bookings = useProBookings();
  const split = useDeclaredSplit(summary);
  if (!split) return <Query query={bookings}>{() => null}</Query>;
  return (
    <>
      <StatGrid>
        <DeclaredStats split={split} />
      </StatGrid>
      {split.pendingCount > 0 && (
        <>
          <Button
            title={layoutText(locale).declareCta}
            onPress={() => go('/pro/demandes?vue=terminees')}
          />
          <Gap size="lg" />
        </>
      )}
    </>
  );
}

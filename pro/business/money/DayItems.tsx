import { memo } from 'react';

import { useCatalogServices, Panel, usePro, useTeam, type Flash } from '@/pro/kit';
import type { CashItem } from '@/core/api/records';
import { T } from '@/shell/ui';

import { DayItem } from './DayItem';

export interface DayItemsProps {
  items: readonly CashItem[];
  flash: Flash;
}

/** Memoised: the form above it is typed in. */
export const DayItems = memo(function DayItems({ items, flash }: DayItemsProps) {
  const { tx } = usePro();
  const { data: services } = useCatalogServices();
  const { nameOf } = useTeam();
  return (
    <Panel title={tx.cash.items}>
      {items.length === 0 && <T color="textMuted">{tx.cash.empty}</T>}
      {items.map((item) => (
        <DayItem
          key={item.id}
          item={item}
          service={services?.find(({ id }) => id === item.service_id)?.name}
          member={nameOf(item.team_member_id)}
          flash={flash}
        />
      ))}
      {items.some(({ source }) => source === 'sale') && (
        <T variant="small" color="textMuted">
          {tx.cash.voidHelp}
        </T>
      )}
    </Panel>
  );
});

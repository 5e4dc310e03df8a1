import { Stat, usePro, type DeclaredSplit } from '@/pro/kit';

/** For a `StatGrid`: the money collected, apart from what is not declared yet. */
export function DeclaredStats({ split }: { split: DeclaredSplit }) {
  const { tx, money } = usePro();
  return (
    <>
      <Stat
        label={tx.cash.total}
        value={money(split.declaredCents)}
        hint={tx.cash.totalHint(split.declaredCount)}
      />
      {split.pendingCount > 0 && (
        <Stat
          label={tx.cash.toDeclare}
          value={money(split.pendingCents)}
          hint={tx.cash.toDeclareHint(split.pendingCount)}
        />
      )}
    </>
  );
}

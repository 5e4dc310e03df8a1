import type { CashSummary } from '@/core/api/records';
import { earningsLists, splitDeclared, useProBookings, type DeclaredSplit } from '@/pro/kit';

/**
 * What is declared and what is still to be; undefined while that can't be known: cash that waits for
 * its declaration must not count as collected because the bookings were not read.
 */
export function useDeclaredSplit(summary: CashSummary | undefined): DeclaredSplit | undefined {
  const { data: bookings } = useProBookings();
  if (!summary || (!bookings && summary.to_declare_cents === undefined)) return undefined;
  return splitDeclared(summary, earningsLists(bookings ?? []).awaiting);
}

import type { ClientCard } from '@/core/api/records';

export interface CardProgress {
  /** Visits that still count towards the reward, never more than it takes. */
  inCycle: number;
  target: number;
  ready: boolean;
}

export function cardProgress(loyalty: NonNullable<ClientCard['loyalty']>): CardProgress {
  const { visits, redeemed, target } = loyalty;
  const open = Math.max(0, visits - redeemed);
  return { inCycle: Math.min(open, target), target, ready: open >= target };
}

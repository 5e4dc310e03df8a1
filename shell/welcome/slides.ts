import type { IconName } from '@/shell/ui';

export const slides = [
  { key: 's1', icon: null },
  { key: 's2', icon: 'cash-outline' },
  { key: 's3', icon: 'swap-horizontal-outline' },
] as const satisfies readonly { key: string; icon: IconName | null }[];

export type Slide = (typeof slides)[number];

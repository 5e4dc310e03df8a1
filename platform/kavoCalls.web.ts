import type { KavoCalls } from './types';

export const kavoCalls: KavoCalls | null = null;

import type { SystemCalls } from './types';

export const systemCalls: SystemCalls | null = null;

import type { LateCode } from './types';

export const lateCode: LateCode = (load) => load();

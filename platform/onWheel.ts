import type { OnWheel } from './types';

// A phone has no wheel.
export const onWheel: OnWheel = () => () => {};

import type { OnHardwareBack } from './types';

// A browser has no such button: its back arrow goes through the router.
export const onHardwareBack: OnHardwareBack = () => () => {};

import type { DeviceLanguage } from './types';

// The phones' library also finds out how numbers are written, which delays a slow browser's first
// text by a quarter of a second.
export const deviceLanguage: DeviceLanguage = () => navigator.language?.split('-')[0] ?? null;

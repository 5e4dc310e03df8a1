import { ltr } from '@/shell/theme';

/** "09:00–10:30", in Arabic too. */
export const span = (from: string, to: string): string => ltr(`${from}–${to}`);

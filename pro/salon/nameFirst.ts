import { isolate, RTL_MARK } from '@/shell/theme';

/** A name at the head of a line, which in the other letters would else turn the whole line round. */
export const nameFirst = (name: string, rtl: boolean): string =>
  (rtl ? RTL_MARK : '') + isolate(name);

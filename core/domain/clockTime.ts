/** "00:00" to "23:59". */
export const CLOCK_TIME = /^([01]\d|2[0-3]):[0-5]\d$/;

/** Whether each begins before it ends. */
export const hoursValid = (windows: readonly { start: string; end: string }[]): boolean =>
  windows.every(({ start, end }) => CLOCK_TIME.test(start) && CLOCK_TIME.test(end) && start < end);

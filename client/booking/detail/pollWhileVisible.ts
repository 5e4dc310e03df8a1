/** What is read again and again, only while its screen is in front. */
export const pollWhileVisible = (isVisible: boolean, intervalMs: number | false): number | false =>
  isVisible && intervalMs;

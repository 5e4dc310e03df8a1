/** The client waits at the salon. One who was taken does not; any other status is over. */
export const arrivalIsActive = (status: string): boolean =>
  status === 'waiting' || status === 'notified';

/** Runs it once nothing else is to be done: nobody waits for it then. */
export function whenIdle(work: () => void): void {
  // Typed as always there, but Safari has none.
  const request = globalThis.requestIdleCallback as typeof requestIdleCallback | undefined;
  if (request) request(work);
  else setTimeout(work, 0);
}

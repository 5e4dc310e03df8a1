/** A start that never shows a screen must not keep a tapped notification for ever. */
const LAUNCH_LIMIT_MS = 4000;

let hasLaunched = false;
let pending: (() => void) | null = null;

/**
 * Runs a navigation once the first screen is there, which would otherwise replace it. Of several
 * asked for before, the last is carried out.
 */
export function afterLaunch(navigate: () => void): void {
  if (hasLaunched) {
    navigate();
    return;
  }
  pending = navigate;
  setTimeout(() => {
    if (pending === navigate) markLaunched();
  }, LAUNCH_LIMIT_MS);
}

/** Called by the root as soon as another screen than the launch screen shows. */
export function markLaunched(): void {
  hasLaunched = true;
  const navigate = pending;
  pending = null;
  // On the next turn, when the router has finished with the first screen.
  if (navigate) setTimeout(navigate, 0);
}

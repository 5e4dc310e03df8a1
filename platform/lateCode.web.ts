import { ApiError } from '@/core/domain/errors';

import type { LateCode } from './types';

const SECOND_TRY_MS = 1000;

export const lateCode: LateCode = async (load) => {
  try {
    return await load().catch(async () => {
      await new Promise((resolve) => setTimeout(resolve, SECOND_TRY_MS));
      return load();
    });
  } catch (reason) {
    console.warn('Code did not load', reason);
    throw new ApiError((await needsFreshPage(reason)) ? 'APP_OUTDATED' : 'NETWORK');
  }
};

/**
 * A newer release has taken the script away; or something else came in its place, such as a network's
 * login page, which the bundler then keeps for the script. Asking again would change nothing.
 */
async function needsFreshPage(reason: unknown): Promise<boolean> {
  const page = await fetch(window.location.href, { cache: 'no-store' })
    .then((answer) => answer.text())
    .catch(() => null);
  if (page === null) return false;
  const didArrive = (reason as Error | undefined)?.name !== 'AsyncRequireError';
  const ourScripts = document.querySelectorAll<HTMLScriptElement>('body > script[src]');
  return didArrive || [...ourScripts].some(({ src }) => !page.includes(new URL(src).pathname));
}

import { fetchInTime } from './fetchInTime';

const PATIENCE_MS = 1000;

/**
 * Many phones have a wrong clock. The library is to count a session's time from the phone's own, or
 * one that is ahead makes every new session look over, and the next is asked for at once, for ever.
 */
function countedFromNow(answer: Response): Response {
  const read = answer.json.bind(answer);
  const json = async () => ({ ...((await read()) as object), expires_at: undefined });
  return Object.assign(answer, { json });
}

/** Fetches for the library, and knows when a try to renew the session got no answer. */
export function sessionRenewal() {
  const waiting = new Set<(failure: unknown) => void>();
  let isLost = false;

  const renew: typeof fetch = async (request, options) => {
    try {
      const answer = await fetchInTime(request, options);
      isLost = answer.status >= 500 || answer.status === 429;
      // To the library any refusal but a lost connection is the end of the session.
      if (isLost) throw new Error('network');
      return answer;
    } catch (failure) {
      isLost = true;
      waiting.forEach((refuse) => refuse(failure));
      throw failure;
    }
  };

  const watchedFetch: typeof fetch = async (request, options) => {
    const address = String(request as string | URL);
    if (!address.includes('/auth/v1/token')) return fetchInTime(request, options);
    const ask = address.includes('grant_type=refresh_token') ? renew : fetchInTime;
    const answer = await ask(request, options);
    return answer.ok ? countedFromNow(answer) : answer;
  };

  return {
    fetch: watchedFetch,
    wasLost: () => isLost,
    /** Work that needs the session; it fails as soon as the renewal does. */
    orLost: <Answer>(work: Promise<Answer>) =>
      new Promise<Answer>((resolve, reject) => {
        waiting.add(reject);
        // The next try may be many seconds away.
        const patience = isLost && setTimeout(() => reject(new Error('network')), PATIENCE_MS);
        void work.then(resolve, reject).finally(() => {
          waiting.delete(reject);
          if (patience) clearTimeout(patience);
        });
      }),
  };
}

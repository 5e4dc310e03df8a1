const LIMIT_MS = 20_000;

/**
 * A connection can die without a word, also in the middle of an answer, and a screen would say
 * "loading" for minutes. Files and server functions may take as long as they need.
 */
export const fetchInTime: typeof fetch = async (request, options) => {
  if (!/\/(rest|auth)\/v1\//.test(String(request as string | URL))) return fetch(request, options);
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), LIMIT_MS);
  try {
    const answer = await fetch(request, { ...options, signal: limit.signal });
    return new Response((await answer.text()) || null, answer);
  } catch (failure) {
    throw limit.signal.aborted ? new Error('timeout') : failure;
  } finally {
    clearTimeout(timer);
  }
};

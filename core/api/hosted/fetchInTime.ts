const LIMIT_MS = 20_000;
const FUNCTION_LIMIT_MS = 60_000;

/**
 * A connection can die without a word, also in the middle of an answer, and a screen would say
 * "loading" for minutes, on Android for ever. Files may take as long as they need.
 */
export const fetchInTime: typeof fetch = async (request, options) => {
  const limitMs = limitOf(String(request as string | URL), options?.body);
  if (!limitMs) return fetch(request, options);
  const limit = new AbortController();
  const timer = limitMs < Infinity ? setTimeout(() => limit.abort(), limitMs) : undefined;
  try {
    const answer = await fetch(request, { ...options, signal: limit.signal });
    const text = await answer.text();
    // Android passes off what had come by then as the whole answer.
    if (isCutOff(answer, text, options?.method) || limit.signal.aborted) throw new Error('cut off');
    return new Response(text || null, answer);
  } catch (cause) {
    // An iPhone tells it in its user's language.
    throw new Error(limit.signal.aborted ? 'timeout' : 'network', { cause });
  } finally {
    clearTimeout(timer);
  }
};

function isCutOff({ headers }: Response, text: string, method = 'GET'): boolean {
  // Only what was read must hold something.
  if (!headers.get('content-type')?.includes('json') || (!text && method !== 'GET')) return false;
  try {
    JSON.parse(text);
    return false;
  } catch {
    return true;
  }
}

/** None for a file that is read, whose content must stay as it comes. */
function limitOf(address: string, body: BodyInit | null | undefined): number | null {
  if (/\/(rest|auth)\/v1\//.test(address)) return LIMIT_MS;
  if (body != null && typeof body !== 'string') return Infinity;
  return /\/functions\/v1\//.test(address) ? FUNCTION_LIMIT_MS : null;
}

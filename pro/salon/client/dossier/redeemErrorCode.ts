/** The code that a failure's message begins with; null without one. */
export function redeemErrorCode(failure: unknown): string | null {
  const message = (failure as { message?: unknown } | null | undefined)?.message;
  return (typeof message === 'string' && /^[A-Z_]+/.exec(message.trim())?.[0]) || null;
}

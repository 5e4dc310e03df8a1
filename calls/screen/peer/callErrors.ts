import type { CallNote } from './PeerCallState';

/** The code in the service's message, such as "CALL_BUSY"; null without one. */
export const callErrorCode = (reason: unknown): string | null =>
  /[A-Z][A-Z_]{4,}/.exec(reason instanceof Error ? reason.message : '')?.[0] ?? null;

/** Thrown when the microphone can't be had. */
export class MicrophoneError extends Error {}

export function noteOf(reason: unknown): CallNote {
  if (reason instanceof MicrophoneError) return { text: 'micDenied' };
  const code = callErrorCode(reason);
  return code ? { code } : { text: 'failed' };
}

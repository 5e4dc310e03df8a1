import type { CallContext } from '@/core/api/records';

export type PageMessage =
  | { type: 'camera' }
  | { type: 'speaker'; on: boolean }
  | { type: 'chat' | 'booking'; role: CallContext['role'] };

/** What the call page asks for; null for anything else. */
export function readPageMessage(text: string): PageMessage | null {
  let message: unknown;
  try {
    message = JSON.parse(text);
  } catch {
    return null;
  }
  const { type, on, role } = (message ?? {}) as Readonly<Record<string, unknown>>;
  if (type === 'camera') return { type };
  if (type === 'speaker') return { type, on: on === true };
  if (type !== 'chat' && type !== 'booking') return null;
  return { type, role: role === 'customer' ? 'customer' : 'professional' };
}

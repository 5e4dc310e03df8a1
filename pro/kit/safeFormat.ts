import { toMs } from '@/core/domain/instants';

export type Moment = number | Date | string | null | undefined;

/**
 * Milliseconds since the epoch; NaN for nothing and for what is no instant. Also reads the
 * database's own form, "2025-01-14 23:30:00.123456+00", which some phones' parsers refuse.
 */
export function instantMs(value: Moment): number {
  const ms = toMs(value);
  return Number.isNaN(ms) && typeof value === 'string' ? Date.parse(isoForm(value)) : ms;
}

const isoForm = (text: string) =>
  text
    .trim()
    .replace(' ', 'T')
    .replace(/(\.\d{3})\d+/, '$1')
    .replace(/([+-]\d{2})$/, '$1:00')
    .replace(/([+-]\d{2})(\d{2})$/, '$1:$2');

/** A dash for what cannot be read: one bad row must not take a screen down. */
export function safeFormat(formatter: { format: (ms: number) => string }, value: Moment): string {
  const ms = instantMs(value);
  if (!Number.isFinite(ms)) return '—';
  try {
    return formatter.format(ms);
  } catch {
    return '—';
  }
}

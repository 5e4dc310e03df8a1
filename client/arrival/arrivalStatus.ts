import { arrivalIsActive } from '@/core/domain/arrivalIsActive';
import { arPluralCategory } from '@/core/i18n/arabic';
import type { TextKey } from '@/core/i18n/dictionaries';
import type { Translator } from '@/core/i18n/translate';

const ARRIVAL_POLL_MS = 20_000;

/** One who was taken still sees it. */
export const arrivalIsShown = (status: string): boolean =>
  arrivalIsActive(status) || status === 'taken';

export const arrivalPollMs = (isVisible: boolean, status: string): number | false =>
  isVisible && arrivalIsActive(status) && ARRIVAL_POLL_MS;

/** `memberName` is whom the client asked for, if anybody. */
export function arrivalStatusText(
  t: Translator,
  status: string,
  memberName: string | null,
): string {
  if (status === 'taken') return t('arrival.taken');
  const who = memberName?.trim();
  const key = status === 'notified' ? 'arrival.notified' : 'arrival.waiting';
  return who ? t(key, { who }) : t(`${key}First`);
}

export function aheadText(t: Translator, ahead: number): string {
  const n = Number.isFinite(ahead) ? Math.max(0, Math.floor(ahead)) : 0;
  return t(aheadKeys[arPluralCategory(n)], { n });
}

/** Only Arabic has a noun of its own for each. */
const aheadKeys = {
  zero: 'arrival.aheadNone',
  one: 'arrival.aheadOne',
  two: 'arrival.aheadTwo',
  few: 'arrival.ahead',
  many: 'arrival.aheadMany',
  other: 'arrival.aheadHundred',
} satisfies Record<ReturnType<typeof arPluralCategory>, TextKey>;

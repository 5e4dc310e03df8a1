import { CLOCK_TIME } from '@/core/domain/clockTime';
import { DAY_MS } from '@/core/domain/instants';

export { hoursValid } from '@/core/domain/clockTime';

/** A public reply can be changed for seven days. */
export function replyLocked(repliedAt: string | null | undefined, now = Date.now()): boolean {
  return now - Date.parse(repliedAt ?? '') > 7 * DAY_MS;
}

/** For something that has happened today, `now` being the present "HH:MM". */
export const validEarlierTime = (time: string, now: string): boolean =>
  CLOCK_TIME.test(time) && time <= now;

/** Names must not carry phone numbers. */
export const looksLikePhone = (text: string): boolean => /(\d[\s.-]?){6}/.test(text);

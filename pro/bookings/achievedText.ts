import type { ProBookingAction } from '@/pro/kit';

import type { ProScreensTexts } from './texts/proScreensText';

/** What an action achieved, in words; null for those whose own screen tells. */
export function achievedText({ ok }: ProScreensTexts, action: ProBookingAction | null) {
  const texts: Partial<Record<ProBookingAction, string>> = ok;
  return (action && texts[action]) ?? null;
}

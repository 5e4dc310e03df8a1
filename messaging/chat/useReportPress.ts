import type { BookingMessage } from '@/core/api/records';
import { useI18n } from '@/core/i18n/I18nProvider';
import type { PressProps } from '@/shell/ui';

import { useThreadContext } from './ThreadContext';

const LONG_PRESS_MS = 450;

/** Lets a long press report the other person's message, where that is possible. */
export function useReportPress(message: BookingMessage): Partial<PressProps> | null {
  const { t } = useI18n();
  const { report, role } = useThreadContext();
  if (!report || message.sender_role === role) return null;
  const start = () => report(message);
  return {
    delayLongPress: LONG_PRESS_MS,
    onLongPress: start,
    accessibilityHint: t('chat.reportMessage'),
    accessibilityActions: [{ name: 'longpress', label: t('chat.report') }],
    onAccessibilityAction: start,
  };
}

import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { BookingMessage } from '@/core/api/records';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Press } from '@/shell/ui';

import { useThreadContext } from './ThreadContext';

export const REPORT_DELAY_MS = 450;

export interface ReportableProps {
  message: BookingMessage;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A long press on the other person's message reports it, where that is possible. */
export function Reportable({ message, children }: ReportableProps) {
  const { t } = useI18n();
  const { report, role } = useThreadContext();
  if (!report || message.sender_role === role) return children;
  const start = () => report(message);
  return (
    <Press
      onPress={() => {}}
      delayLongPress={REPORT_DELAY_MS}
      onLongPress={start}
      accessibilityHint={t('chat.reportMessage')}
      accessibilityActions={[{ name: 'longpress', label: t('chat.report') }]}
      onAccessibilityAction={start}
    >
      {children}
    </Press>
  );
}

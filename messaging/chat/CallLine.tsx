import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/account/session';
import type { BookingMessage } from '@/core/api/records';
import { minTouchTarget, spacing } from '@/core/domain/theme';
import { callBubble } from '@/core/i18n/callTexts';
import { formatTime } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Icon, Press, T } from '@/shell/ui';

import { useThreadContext } from './ThreadContext';

/** A call that was made, among the messages. */
export function CallLine({ message }: { message: BookingMessage }) {
  const { locale } = useI18n();
  const { profile } = useAuth();
  const { callBack } = useThreadContext();
  const call = callBubble(message, profile?.id ?? '', locale);
  const time = formatTime(message.created_at, locale);
  const color = call.missedByMe ? 'danger' : 'textMuted';
  return (
    <View style={styles.line}>
      <View
        accessible
        aria-label={`${call.mediaLabel}. ${call.label}, ${time}`}
        style={styles.call}
      >
        <Icon name={call.video ? 'videocam-outline' : 'call-outline'} size={16} color={color} />
        <T variant="small" color={color}>
          {call.label} · {time}
        </T>
      </View>
      {call.missedByMe && callBack && (
        <Press role="link" onPress={() => callBack(call.video)} style={styles.callBack}>
          <T variant="small" color="accent" style={styles.link}>
            {call.callBackLabel}
          </T>
        </Press>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: spacing.md,
  },
  call: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  callBack: { minHeight: minTouchTarget, justifyContent: 'center' },
  link: { textDecorationLine: 'underline' },
});

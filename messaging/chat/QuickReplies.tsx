import { View } from 'react-native';

import { minTouchTarget, radius, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Icon, Press, T } from '@/shell/ui';

export interface QuickRepliesProps {
  replies: readonly string[];
  /** Beside each other as far as they fit, for little height. */
  inRows?: boolean;
  /** Puts it into the field; nothing is sent. */
  onPick: (reply: string) => void;
  onDismiss: (reply: string) => void;
}

export function QuickReplies({ replies, inRows, onPick, onDismiss }: QuickRepliesProps) {
  const { t } = useI18n();
  const styles = useStyles();
  if (replies.length === 0) return null;
  return (
    <View
      role="group"
      aria-label={t('chat.quickTitle')}
      style={[styles.replies, inRows ? styles.rows : styles.column]}
    >
      {replies.map((reply) => (
        <View key={reply} style={styles.pill}>
          <Press role="button" onPress={() => onPick(reply)} style={styles.text}>
            <T variant="small">{reply}</T>
          </Press>
          <Press
            role="button"
            aria-label={`${t('chat.quickRemove')} : ${reply}`}
            onPress={() => onDismiss(reply)}
            style={styles.close}
          >
            <Icon name="close" size={16} color="textMuted" />
          </Press>
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  replies: { gap: 6 },
  column: { alignItems: 'flex-end' },
  rows: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
  pill: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.xl,
    backgroundColor: colors.surface,
  },
  text: {
    flexShrink: 1,
    minHeight: minTouchTarget,
    justifyContent: 'center',
    paddingVertical: spacing.xs,
    paddingStart: spacing.lg,
  },
  close: {
    width: minTouchTarget,
    height: minTouchTarget,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));

import { View } from 'react-native';

import { radius, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Icon, type IconName, Pressable, T, usePressFeedback } from '@/shell/ui';
import { forwardChevron } from '@/shell/ui/forwardChevron';

export interface AlertRowProps {
  icon: IconName;
  title: string;
  body?: string;
  /** Something to do today, not at once. */
  soft?: boolean;
  onPress: () => void;
}

export function AlertRow({ icon, title, body, soft = false, onPress }: AlertRowProps) {
  const styles = useStyles();
  const { rtl } = useI18n();
  const feedback = usePressFeedback();
  const color = soft ? 'buttonOutline' : 'danger';
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, soft && styles.soft, feedback(pressed)]}
    >
      <Icon name={icon} color={color} />
      <View style={styles.texts}>
        <T variant="bodyStrong" color={soft ? 'text' : 'danger'}>
          {title}
        </T>
        {body ? <T variant="small">{body}</T> : null}
      </View>
      <Icon name={forwardChevron(rtl)} size={18} color={color} />
    </Pressable>
  );
}

const useStyles = makeStyles((colors) => ({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingVertical: spacing.md,
    paddingHorizontal: spacing.lg,
    borderWidth: 1,
    borderColor: colors.dangerSoft,
    borderRadius: radius.lg,
    backgroundColor: colors.dangerSoft,
  },
  soft: { borderColor: colors.buttonOutline, backgroundColor: colors.surface },
  texts: { flex: 1 },
}));

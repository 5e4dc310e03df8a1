import { radius, spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import {
  Icon,
  type IconName,
  Pressable,
  type PressableProps,
  T,
  usePressFeedback,
} from '@/shell/ui';

export interface PillLinkProps extends Omit<PressableProps, 'style' | 'children'> {
  icon: IconName;
  label: string;
}

/** A light action beside the text of a page. */
export function PillLink({ icon, label, ...rest }: PillLinkProps) {
  const styles = useStyles();
  const feedback = usePressFeedback();
  return (
    <Pressable {...rest} style={({ pressed }) => [styles.pill, feedback(pressed)]}>
      <Icon name={icon} size={18} color="accent" />
      <T variant="caption" color="accent" style={styles.label}>
        {label}
      </T>
    </Pressable>
  );
}

const useStyles = makeStyles((colors) => ({
  pill: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.lg,
    borderWidth: 1.5,
    borderColor: colors.accent,
    borderRadius: radius.pill,
  },
  label: { flexShrink: 1 },
}));

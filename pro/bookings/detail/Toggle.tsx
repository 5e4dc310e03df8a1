import { spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { Icon, Pressable, T } from '@/shell/ui';

export interface ToggleProps {
  label: string;
  open: boolean;
  onPress: () => void;
  danger?: boolean;
  outline?: boolean;
}

/** Folds out what stands below it. */
export function Toggle({ label, open, onPress, danger = false, outline = false }: ToggleProps) {
  const styles = useStyles();
  const color = outline ? 'buttonOutline' : danger ? 'danger' : 'text';
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-expanded={open}
      onPress={onPress}
      style={({ pressed }) => [styles.toggle, outline && styles.outline, pressed && styles.pressed]}
    >
      <T variant="bodyStrong" color={color} center={outline} style={styles.label}>
        {label}
      </T>
      <Icon
        name={open ? 'chevron-up' : 'chevron-down'}
        size={18}
        color={outline ? 'buttonOutline' : 'textMuted'}
      />
    </Pressable>
  );
}

const useStyles = makeStyles((colors) => ({
  toggle: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.lg,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 17,
    backgroundColor: colors.surface,
  },
  outline: {
    minHeight: 54,
    borderWidth: 1.5,
    borderColor: colors.buttonOutline,
    backgroundColor: 'transparent',
  },
  pressed: { opacity: 0.75 },
  label: { flex: 1 },
}));

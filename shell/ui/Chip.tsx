import { View } from 'react-native';

import { minTouchTarget, radius, spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';

import { Icon } from './Icon';
import { pressedState } from './browserControls';
import { Pressable } from './Pressable';
import { T } from './T';
import { usePressFeedback } from './usePressFeedback';

export interface ChipProps {
  label: string;
  selected?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  /** One choice of a group. */
  radio?: boolean;
  /** For short labels, four to a row on the smallest phones. */
  dense?: boolean;
  accessibilityLabel?: string;
}

export function Chip({
  label,
  selected = false,
  onPress,
  disabled = false,
  radio = false,
  dense = false,
  accessibilityLabel = label,
}: ChipProps) {
  const styles = useStyles();
  const feedback = usePressFeedback();
  return (
    <Pressable
      role={radio ? 'radio' : 'button'}
      aria-label={accessibilityLabel}
      aria-checked={radio ? selected : undefined}
      {...pressedState(radio ? undefined : selected)}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [
        styles.chip,
        selected && styles.selected,
        dense && styles.dense,
        feedback(pressed),
        disabled && styles.disabled,
      ]}
    >
      <T color={selected ? 'textOnButton' : 'text'} style={styles.label}>
        {label}
      </T>
      {selected && (
        <View style={styles.check}>
          <Icon name="checkmark-circle" color="accent" />
        </View>
      )}
    </Pressable>
  );
}

const useStyles = makeStyles((colors) => ({
  chip: {
    minHeight: 48,
    minWidth: minTouchTarget,
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: spacing.lg,
    borderWidth: 1.5,
    borderColor: colors.border,
    borderRadius: radius.pill,
    backgroundColor: colors.surface,
  },
  // The thicker border takes its room from the spacing, so that neighbours stay in place.
  selected: {
    borderWidth: 2,
    paddingHorizontal: 15.5,
    borderColor: colors.button,
    backgroundColor: colors.button,
  },
  dense: { paddingHorizontal: spacing.sm },
  disabled: { opacity: 0.45 },
  label: { flexShrink: 1 },
  check: {
    position: 'absolute',
    top: -8,
    end: -6,
    borderRadius: radius.pill,
    backgroundColor: colors.surface,
  },
}));

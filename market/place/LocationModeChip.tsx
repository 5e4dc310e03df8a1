import { radius, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Icon, Pressable, T } from '@/shell/ui';

import { otherLocationMode } from './locationMode';
import { locationModeItems } from './locationModeItems';
import type { LocationModeProps } from './LocationModeSwitch';

/** Shows the mode, and changes to the other one when pressed. */
export function LocationModeChip({ value, onChange, meetingPoint = false }: LocationModeProps) {
  const { t } = useI18n();
  const styles = useStyles();
  const { icon, label, chipText } = locationModeItems(meetingPoint)[value];
  return (
    <Pressable
      role="button"
      aria-label={t(chipText)}
      onPress={() => onChange(otherLocationMode(value))}
      style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
    >
      <Icon name={icon} size={17} color="buttonOutline" />
      <T variant="caption" color="buttonOutline" style={styles.label}>
        {t(label)}
      </T>
      <Icon name="swap-horizontal-outline" size={17} color="buttonOutline" />
    </Pressable>
  );
}

const useStyles = makeStyles((colors) => ({
  chip: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.lg,
    borderWidth: 1.5,
    borderColor: colors.buttonOutline,
    borderRadius: radius.pill,
    backgroundColor: colors.surface,
  },
  pressed: { opacity: 0.7 },
  label: { flexShrink: 1 },
}));

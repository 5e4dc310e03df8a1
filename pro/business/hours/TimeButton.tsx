import { View } from 'react-native';

import { radius, spacing } from '@/core/domain/theme';
import { useLang } from '@/pro/kit';
import { makeStyles } from '@/shell/theme';
import { ltr } from '@/shell/theme/textDirection';
import { Icon, Press, T, type IconName } from '@/shell/ui';

import { hoursText } from './hoursText';

export interface TimeButtonProps {
  label: string;
  /** Read out where several days stand together. */
  dayName?: string;
  icon: IconName;
  /** Empty while none is chosen. */
  time: string;
  isNextDay: boolean;
  onPress: () => void;
}

export function TimeButton({ label, dayName, icon, time, isNextDay, onPress }: TimeButtonProps) {
  const styles = useStyles();
  const t = hoursText(useLang().lang);
  const name = `${label} ${time || t.choose}`;
  return (
    <Press
      role="button"
      aria-label={dayName ? `${name}, ${dayName}` : name}
      onPress={onPress}
      style={[styles.button, !time && styles.unset]}
    >
      <View style={styles.label}>
        <Icon name={icon} size={16} color={time ? 'accent' : 'textMuted'} />
        <T variant="small" color="textMuted" style={styles.labelText}>
          {label}
        </T>
      </View>
      <View style={styles.value}>
        <T variant="heading" color={time ? 'text' : 'textMuted'}>
          {time ? ltr(time) : t.choose}
        </T>
        {isNextDay && (
          <T variant="caption" color="accent">
            {t.nextDay}
          </T>
        )}
      </View>
    </Press>
  );
}

const useStyles = makeStyles((colors) => ({
  button: {
    flex: 1,
    minHeight: 68,
    justifyContent: 'center',
    gap: spacing.xs,
    padding: spacing.md,
    borderWidth: 1,
    borderColor: colors.borderStrong,
    borderRadius: radius.lg,
    backgroundColor: colors.surface,
  },
  unset: { borderStyle: 'dashed' },
  label: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  labelText: { flexShrink: 1 },
  value: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
}));

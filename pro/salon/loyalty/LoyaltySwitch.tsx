import { Platform, Switch, View } from 'react-native';

import { minTouchTarget, radius, spacing } from '@/core/domain/theme';
import { SwitchLabel, useLang } from '@/pro/kit';
import { deviceLanguage } from '@/platform/deviceLanguage';
import { makeStyles, useTheme } from '@/shell/theme';
import { T } from '@/shell/ui';

export const SWITCH_OFF_LIGHT = '#D9D4D6';
export const SWITCH_OFF_DARK = '#4A4A4A';
const WHITE = '#FFFFFF';

export const switchOffColor = (scheme: string): string =>
  scheme === 'dark' ? SWITCH_OFF_DARK : SWITCH_OFF_LIGHT;

export interface LoyaltySwitchProps {
  value: boolean;
  onValueChange: (value: boolean) => void;
  disabled?: boolean;
  accessibilityLabel: string;
  /** The state in a word, beside the switch. */
  labels?: { on: string; off: string };
}

/** Shows `value` alone: what a flip does is up to its owner. */
export function LoyaltySwitch({
  value,
  onValueChange,
  disabled = false,
  accessibilityLabel,
  labels,
}: LoyaltySwitchProps) {
  const styles = useStyles();
  const { colors, scheme } = useTheme();
  const { rtl } = useLang();
  const off = switchOffColor(scheme);
  return (
    <SwitchLabel>
      <View style={styles.row}>
        {labels && (
          // The switch says it too.
          <T variant="small" color={value ? 'accent' : 'textMuted'} aria-hidden>
            {value ? labels.on : labels.off}
          </T>
        )}
        <View style={[styles.outline, value && styles.on, rtl !== isTurned(rtl) && styles.turned]}>
          <Switch
            aria-label={accessibilityLabel}
            value={value}
            disabled={disabled}
            onValueChange={onValueChange}
            trackColor={{ true: colors.accent, false: off }}
            ios_backgroundColor={off}
            thumbColor={WHITE}
            {...(Platform.OS === 'web' && browserThumb)}
          />
        </View>
      </View>
    </SwitchLabel>
  );
}

/** A phone turns its switches with its own language, a browser with the app's. */
const isTurned = (rtl: boolean): boolean =>
  Platform.OS === 'web' ? rtl : deviceLanguage() === 'ar';

/** A browser's switch has a colour of its own for each state. */
const browserThumb: object = { activeThumbColor: WHITE };

const useStyles = makeStyles((colors) => ({
  row: {
    minHeight: minTouchTarget,
    minWidth: minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
  outline: {
    padding: 2,
    borderWidth: 1,
    borderColor: colors.textMuted,
    borderRadius: radius.pill,
  },
  on: { borderColor: colors.accent },
  turned: { transform: [{ scaleX: -1 }] },
}));

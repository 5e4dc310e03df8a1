import { Platform, Switch } from 'react-native';

import { useTheme } from '@/shell/theme';

export interface AccentSwitchProps {
  value: boolean;
  onChange: (value: boolean) => void;
  label: string;
  disabled?: boolean;
}

export function AccentSwitch({ value, onChange, label, disabled = false }: AccentSwitchProps) {
  const { colors } = useTheme();
  return (
    <Switch
      aria-label={label}
      value={value}
      disabled={disabled}
      onValueChange={onChange}
      trackColor={{ true: colors.accent, false: colors.borderStrong }}
      ios_backgroundColor={colors.borderStrong}
      thumbColor={colors.textOnButton}
      {...(Platform.OS === 'web' && browserThumb(colors.textOnButton))}
    />
  );
}

/** A browser's switch has a colour of its own for each state. */
const browserThumb = (activeThumbColor: string): object => ({ activeThumbColor });

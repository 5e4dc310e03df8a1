import { usePathname } from 'expo-router';
import { use } from 'react';
import { StyleSheet, type ColorValue } from 'react-native';

import { AuthContext } from '@/account/session/AuthContext';
import { minTouchTarget } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { useTheme } from '@/shell/theme';

import { Glyph } from './Glyph';
import { goBack } from './goBack';
import { Pressable } from './Pressable';

export interface HeaderBackProps {
  tintColor?: ColorValue;
  /** In place of going back, for a screen with steps of its own. */
  onPress?: () => void;
}

export function HeaderBack({ tintColor, onPress }: HeaderBackProps) {
  const { colors } = useTheme();
  const { t, rtl } = useI18n();
  const path = usePathname();
  const isProfessional = use(AuthContext)?.profile?.role === 'professional';
  return (
    <Pressable
      role="button"
      aria-label={t('common.back')}
      hitSlop={12}
      onPress={onPress ?? (() => goBack(path, { isProfessional }))}
      style={({ pressed }) => [styles.target, pressed && styles.pressed]}
    >
      <Glyph
        name={rtl ? 'arrow-forward' : 'arrow-back'}
        size={22}
        color={typeof tintColor === 'string' ? tintColor : colors.text}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  target: {
    width: minTouchTarget,
    height: minTouchTarget,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.6 },
});

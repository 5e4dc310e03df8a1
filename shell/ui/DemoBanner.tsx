import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { fontStyle, useTheme } from '@/shell/theme';

import { Glyph } from './Glyph';

/** Across the top of the app while it runs on invented data. */
export function DemoBanner() {
  const { tones } = useTheme();
  const { t, locale } = useI18n();
  const { top } = useSafeAreaInsets();
  const { fg, bg } = tones.warning;
  return (
    <View role="alert" style={[styles.strip, { backgroundColor: bg, paddingTop: top + 4 }]}>
      <Glyph name="flask-outline" size={14} color={fg} />
      <Text style={[fontStyle('caption', locale === 'ar'), styles.text, { color: fg }]}>
        {t('demo.banner')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: spacing.lg,
    paddingBottom: 6,
  },
  text: { flexShrink: 1 },
});

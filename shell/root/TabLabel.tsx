import { StyleSheet, Text, type ColorValue } from 'react-native';

import { useI18n } from '@/core/i18n/I18nProvider';
import { arabicSafe, fontStyle } from '@/shell/theme';

export function TabLabel({ title, color }: { title: string; color: ColorValue }) {
  const { locale } = useI18n();
  const isArabic = locale === 'ar';
  const style = StyleSheet.flatten([fontStyle('bodyStrong', isArabic), styles.label, { color }]);
  return (
    <Text
      numberOfLines={1}
      adjustsFontSizeToFit
      minimumFontScale={0.75}
      maxFontSizeMultiplier={1.3}
      style={arabicSafe(style, isArabic)}
    >
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({
  label: {
    fontSize: 12,
    lineHeight: 16,
    marginBottom: 4,
    // Over the tab's own padding, which a long word needs on a small phone.
    marginHorizontal: -5,
    maxWidth: '120%',
    textAlign: 'center',
    // Or a browser cuts off the dots below Arabic letters.
    flexShrink: 0,
  },
});

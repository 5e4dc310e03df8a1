import { StyleSheet, Text, type TextProps } from 'react-native';

import { brand } from '@/core/domain/brand';
import { useTheme } from '@/shell/theme';

/** The product's name as it is drawn everywhere: in Latin letters, in Arabic too. */
export function WordmarkText({ style, ...rest }: TextProps) {
  const { colors } = useTheme();
  return (
    <Text
      role="heading"
      {...{ 'aria-level': 1 }}
      maxFontSizeMultiplier={1.3}
      {...rest}
      style={[styles.wordmark, { color: colors.text }, style]}
    >
      {`${brand.name.toLowerCase()}.`}
    </Text>
  );
}

const styles = StyleSheet.create({
  wordmark: {
    fontFamily: 'Manrope_800ExtraBold',
    fontSize: 30,
    lineHeight: 33,
    letterSpacing: -2.8,
  },
});

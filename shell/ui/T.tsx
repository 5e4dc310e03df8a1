import type { ReactNode, Ref } from 'react';
import { StyleSheet, Text, type StyleProp, type TextProps, type TextStyle } from 'react-native';

import type { Palette, TextStyleName } from '@/core/domain/theme';
import { textStart } from '@/core/i18n/direction';
import { useI18n } from '@/core/i18n/I18nProvider';
import { arabicSafe, fontStyle, lineMark, useTheme } from '@/shell/theme';

export interface TProps extends Omit<TextProps, 'style'> {
  variant?: TextStyleName;
  color?: keyof Palette;
  center?: boolean;
  /** The variant's face has its weight; another one would be made up. */
  style?: StyleProp<TextStyle & { fontWeight?: never }>;
  'aria-level'?: number;
  ref?: Ref<Text>;
}

const largeVariants: readonly TextStyleName[] = ['display', 'title'];

/** All visible text. A `role` of "heading" gets its level from the variant. */
export function T({
  variant = 'body',
  color = 'text',
  center = false,
  style,
  role,
  accessibilityRole,
  'aria-level': givenLevel,
  children,
  ...rest
}: TProps) {
  const { colors } = useTheme();
  const { locale, rtl } = useI18n();
  const arabic = locale === 'ar';
  const isHeading = role === 'heading' || accessibilityRole === 'header';
  const level = givenLevel ?? (isHeading ? (variant === 'display' ? 1 : 2) : undefined);

  const merged = StyleSheet.flatten<TextStyle>([
    fontStyle(variant, arabic),
    { color: colors[color], textAlign: center ? 'center' : textStart(rtl) },
    style,
  ]);
  // A browser would let a long word push its line out of the screen.
  if (merged.flex) merged.minWidth ??= 0;

  return (
    <Text
      // Large text needs less help, and breaks the layout first.
      maxFontSizeMultiplier={largeVariants.includes(variant) ? 1.6 : 2}
      role={isHeading ? 'heading' : role}
      accessibilityRole={isHeading ? undefined : accessibilityRole}
      {...(level !== undefined && { 'aria-level': level })}
      {...rest}
      style={arabicSafe(merged, arabic)}
    >
      {inDirection(keepPunctuation(children), rtl)}
    </Text>
  );
}

/** French puts a space before some signs; none of them may begin a line, nor may a number's unit. */
function keepPunctuation(children: ReactNode): ReactNode {
  if (typeof children === 'string') {
    return children
      .replace(/ (?=[:;!?»%])/g, '\u00A0')
      .replace(/« /g, '«\u00A0')
      .replace(/(\d) (?=h\b|min\b|m\b|ساع|دق)/g, '$1\u00A0');
  }
  const isPlain = Array.isArray(children) && children.every((part) => typeof part === 'string');
  return isPlain ? keepPunctuation(children.join('')) : children;
}

function inDirection(children: ReactNode, rtl: boolean): ReactNode {
  if (typeof children === 'string') return lineMark(children, rtl) + children;
  if (!Array.isArray(children) || typeof children[0] !== 'string') return children;
  // More follows, in another style.
  const mark = lineMark(`${children[0]} `, rtl);
  return mark ? [mark + children[0], ...children.slice(1)] : children;
}

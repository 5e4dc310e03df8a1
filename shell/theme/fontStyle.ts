import type { TextStyle } from 'react-native';

import { typography, type TextStyleName } from '@/core/domain/theme';

/** Arabic letters reach further up and down than Latin ones and are cut off in a tighter line. */
export const ARABIC_LINE = 1.75;

interface Face {
  latin: string;
  arabic: string;
  letterSpacing?: number;
  upperCase?: true;
}

// The weight is chosen by the face alone: phones would look for a bold of the bold.
const faces: Record<TextStyleName, Face> = {
  display: {
    latin: 'Manrope_800ExtraBold',
    arabic: 'NotoSansArabic_800ExtraBold',
    letterSpacing: -1.2,
  },
  title: {
    latin: 'Manrope_800ExtraBold',
    arabic: 'NotoSansArabic_800ExtraBold',
    letterSpacing: -0.5,
  },
  heading: {
    latin: 'Manrope_800ExtraBold',
    arabic: 'NotoSansArabic_700Bold',
    letterSpacing: -0.3,
  },
  bodyStrong: { latin: 'Manrope_700Bold', arabic: 'NotoSansArabic_600SemiBold' },
  body: { latin: 'Manrope_400Regular', arabic: 'NotoSansArabic_400Regular' },
  small: { latin: 'Manrope_400Regular', arabic: 'NotoSansArabic_400Regular' },
  caption: { latin: 'Manrope_600SemiBold', arabic: 'NotoSansArabic_600SemiBold' },
  eyebrow: {
    latin: 'Manrope_800ExtraBold',
    arabic: 'NotoSansArabic_700Bold',
    letterSpacing: 1.8,
    upperCase: true,
  },
};

export const arabicLineHeight = (fontSize: number, minimum = 0): number =>
  Math.max(minimum, Math.ceil(fontSize * ARABIC_LINE));

/** `arabic` follows the language, whatever the direction of the layout. */
export function fontStyle(variant: TextStyleName, arabic: boolean): TextStyle {
  const { fontSize, lineHeight } = typography[variant];
  const face = faces[variant];
  if (arabic) {
    return {
      fontSize,
      lineHeight: arabicLineHeight(fontSize, Math.round(lineHeight * 1.15)),
      fontFamily: face.arabic,
    };
  }
  return {
    fontSize,
    lineHeight,
    fontFamily: face.latin,
    ...(face.letterSpacing !== undefined && { letterSpacing: face.letterSpacing }),
    ...(face.upperCase && { textTransform: 'uppercase' }),
  };
}

/** Joined Arabic letters come apart when spaced, and need room above and below. */
export function arabicSafe(style: TextStyle, arabic: boolean): TextStyle {
  if (!arabic) return style;
  const { letterSpacing: _dropped, ...safe } = style;
  if (!safe.fontSize) return safe;
  return { ...safe, lineHeight: arabicLineHeight(safe.fontSize, safe.lineHeight) };
}

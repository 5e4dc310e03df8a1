/*
 * Holds the design values of the interface: two colour palettes, the colour pairs for tones, and
 * the scales for spacing, corners, shadows and text. The light palette sets the names, the dark
 * one must supply the same, and `tonesFor` and `cssVariables` derive their results from whichever
 * palette they are given. `colors` and `toneColors` are fixed to the light palette, so code that
 * follows the theme has to start from `palettes`.
 */
import type { Tone } from '@/core/domain/types';

/**
 * Left without a type, because `Palette` takes its names from here. A colour added here must be
 * added to `dark` too before the code compiles.
 */
const light = {
  background: '#FBF8F5',
  surface: '#FFFFFF',
  surfaceMuted: '#F4ECEC',
  border: '#ECE2E1',
  borderStrong: '#8C818B',
  text: '#261A22',
  textMuted: '#6A5D65',
  textOnAccent: '#FFFFFF',
  accent: '#8A2F58',
  accentPressed: '#6D2244',
  accentSoft: '#FAE9F0',
  terracotta: '#9A5B00',
  terracottaSoft: '#FCEFD9',
  premium: '#7A5800',
  premiumSoft: '#FBF2D9',
  premiumBorder: '#7A5800',
  success: '#8A2F58',
  successSoft: '#FAE9F0',
  warning: '#5B4F5A',
  warningSoft: '#F1EBF0',
  danger: '#AD2545',
  dangerSoft: '#FCE6EB',
  urgent: '#AD2545',
  textOnUrgent: '#FFFFFF',
  info: '#5B4F5A',
  infoSoft: '#F1EBF0',
  disabled: '#F1EBF0',
  textDisabled: '#675E68',
  overlay: 'rgba(44, 32, 44, 0.45)',
  button: '#8A2F58',
  buttonPressed: '#6D2244',
  buttonStrong: '#4E1530',
  buttonStrongPressed: '#370F22',
  buttonStrongEdge: '#4E1530',
  textOnButton: '#FFFFFF',
  buttonDisabled: '#D9D4D6',
  textButtonDisabled: '#5A5057',
  buttonOutline: '#8A2F58',
};

/**
 * The names come from `light`, but the values widen to any string, so that another palette can
 * fill them differently.
 */
export type Palette = Record<keyof typeof light, string>;

/**
 * The annotation makes a missing or misspelt name a compile error. Some values equal those of
 * `light`, such as `button` and `urgent`; they are copies, so a change there does not carry over.
 */
const dark: Palette = {
  background: '#211B20',
  surface: '#2B2329',
  surfaceMuted: '#302730',
  border: '#3C323B',
  borderStrong: '#8E828C',
  text: '#F6EDF3',
  textMuted: '#BCB0BA',
  textOnAccent: '#391526',
  accent: '#EEAFC6',
  accentPressed: '#E296B3',
  accentSoft: '#3C2532',
  terracotta: '#F0B357',
  terracottaSoft: '#33250F',
  premium: '#E6C66E',
  premiumSoft: '#2E2611',
  premiumBorder: '#E6C66E',
  success: '#EEAFC6',
  successSoft: '#3C2532',
  warning: '#D2C6D0',
  warningSoft: '#302730',
  danger: '#FF9DB1',
  dangerSoft: '#401C27',
  urgent: '#AD2545',
  textOnUrgent: '#FFFFFF',
  info: '#D2C6D0',
  infoSoft: '#302730',
  disabled: '#302730',
  textDisabled: '#B3A7B1',
  overlay: 'rgba(0, 0, 0, 0.6)',
  button: '#8A2F58',
  buttonPressed: '#6D2244',
  buttonStrong: '#4E1530',
  buttonStrongPressed: '#370F22',
  buttonStrongEdge: '#8A2F58',
  textOnButton: '#FFFFFF',
  buttonDisabled: '#4A4A4A',
  textButtonDisabled: '#D0D0D0',
  buttonOutline: '#FBF7F2',
};

export const palettes: { readonly light: Readonly<Palette>; readonly dark: Readonly<Palette> } = {
  light,
  dark,
};

/** The light palette, for what is drawn before a theme is known. */
export const colors = palettes.light;

export interface ToneColors {
  fg: string;
  bg: string;
}

/**
 * The `Record` over `Tone` requires a pair for each tone, so a new tone does not compile until it
 * has one here. "neutral" has no colours of its own and borrows the muted text and surface.
 */
export const tonesFor = (palette: Readonly<Palette>): Record<Tone, ToneColors> => ({
  neutral: { fg: palette.textMuted, bg: palette.surfaceMuted },
  info: { fg: palette.info, bg: palette.infoSoft },
  success: { fg: palette.success, bg: palette.successSoft },
  warning: { fg: palette.warning, bg: palette.warningSoft },
  danger: { fg: palette.danger, bg: palette.dangerSoft },
  premium: { fg: palette.premium, bg: palette.premiumSoft },
});

/**
 * Computed once, from the light palette; for the dark one call `tonesFor` with it.
 */
export const toneColors = tonesFor(colors);

/**
 * Gives declarations such as "--c-background:#FBF8F5;--c-surface:#FFFFFF", without a selector or a
 * final semicolon. The names keep their capitals, and CSS custom properties are case-sensitive, so
 * a style has to write `--c-textMuted` exactly. Values go in unescaped.
 */
export const cssVariables = (palette: Readonly<Record<string, string>>): string =>
  Object.entries(palette)
    .map(([name, value]) => `--c-${name}:${value}`)
    .join(';');

/**
 * `as const` keeps the exact numbers in the types and makes the steps read-only for the compiler.
 */
export const spacing = { xs: 4, sm: 8, md: 12, lg: 16, xl: 24, xxl: 32, xxxl: 48 } as const;

/** `pill` is larger than any control is high, so that its ends become half circles. */
export const radius = { sm: 8, md: 12, lg: 16, xl: 22, pill: 999 } as const;

export const minTouchTarget = 44;

/** In the shape that React Native's styles take: spread one into a style. */
export const elevation = {
  card: {
    shadowColor: '#4A1730',
    shadowOpacity: 0.07,
    shadowRadius: 16,
    shadowOffset: { width: 0, height: 6 },
    elevation: 2,
  },
  raised: {
    shadowColor: '#4A1730',
    shadowOpacity: 0.12,
    shadowRadius: 14,
    shadowOffset: { width: 0, height: 8 },
    elevation: 4,
  },
  accent: {
    shadowColor: '#8A2F58',
    shadowOpacity: 0.28,
    shadowRadius: 14,
    shadowOffset: { width: 0, height: 8 },
    elevation: 5,
  },
} as const;

/** Sizes and weights only: the font family depends on the language and is set by the theme. */
export const typography = {
  display: { fontSize: 29, lineHeight: 36, fontWeight: '800' },
  title: { fontSize: 21, lineHeight: 28, fontWeight: '800' },
  heading: { fontSize: 18, lineHeight: 25, fontWeight: '800' },
  body: { fontSize: 16, lineHeight: 24, fontWeight: '400' },
  bodyStrong: { fontSize: 16, lineHeight: 24, fontWeight: '700' },
  small: { fontSize: 14, lineHeight: 20, fontWeight: '400' },
  caption: { fontSize: 13, lineHeight: 18, fontWeight: '600' },
  eyebrow: { fontSize: 12, lineHeight: 16, fontWeight: '800' },
} as const;

/**
 * Follows the keys above, so a style added there is a valid name at once.
 */
export type TextStyleName = keyof typeof typography;

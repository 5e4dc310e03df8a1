import { StyleSheet } from 'react-native';

import type { Palette } from '@/core/domain/theme';

import { useTheme } from './ThemeProvider';

/** Gives a component its style sheet, built once for each palette. */
export function makeStyles<Styles extends StyleSheet.NamedStyles<Styles>>(
  factory: (colors: Readonly<Palette>) => Styles & StyleSheet.NamedStyles<Styles>,
): () => Styles {
  const sheets = new Map<Readonly<Palette>, Styles>();
  return function useStyles() {
    const { colors } = useTheme();
    let sheet = sheets.get(colors);
    if (!sheet) {
      sheet = StyleSheet.create(factory(colors));
      sheets.set(colors, sheet);
    }
    return sheet;
  };
}

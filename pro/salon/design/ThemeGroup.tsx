import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import type { WalletTheme } from '@/core/domain/walletThemes';
import { useLang } from '@/pro/kit';

import { Thumb } from './Thumb';

export interface ThemeGroupProps {
  label: string;
  themes: readonly WalletTheme[];
  /** Ids of designs that can't be chosen. */
  locked: readonly number[];
  shown: number;
  pick: (id: number) => void;
}

export function ThemeGroup({ label, themes, locked, shown, pick }: ThemeGroupProps) {
  const { lang } = useLang();
  return (
    <View role="radiogroup" aria-label={label} style={styles.group}>
      {themes.map((theme) => (
        <Thumb
          key={theme.id}
          th={theme}
          name={theme.name[lang] || theme.name.fr}
          selected={theme.id === shown}
          locked={locked.includes(theme.id)}
          onPress={() => pick(theme.id)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  group: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: spacing.lg,
  },
});

import { Pressable, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { hiddenFromReader } from '@/client/settings/readerLabels';
import { useI18n } from '@/core/i18n/I18nProvider';
import { useTheme } from '@/shell/theme';

import { SearchBlur } from './SearchBlur';
import { SearchMotion, type SearchProgress } from './searchMotion';

export interface SearchVeilProps {
  progress: SearchProgress;
  active: boolean;
  onClose: () => void;
}

const washes = { light: 'rgba(40,20,32,0.07)', dark: 'rgba(0,0,0,0.22)' };

function fadeIn(progress: number): ViewStyle {
  'worklet';
  return { opacity: progress };
}

/** Lies over the page while the search is open; a press on it closes the search. */
export function SearchVeil({ progress, active, onClose }: SearchVeilProps) {
  const { t } = useI18n();
  const { scheme } = useTheme();
  const { width } = useWindowDimensions();
  // On a wide window the page is a column in the middle, and the veil reaches past its sides.
  const beside = -Math.max(40, width / 2);
  return (
    <View
      {...hiddenFromReader(!active)}
      style={[styles.veil, { start: beside, end: beside }, !active && styles.inactive]}
    >
      <SearchBlur progress={progress} />
      <SearchMotion
        progress={progress}
        styleAt={fadeIn}
        style={[StyleSheet.absoluteFill, { backgroundColor: washes[scheme] }]}
      />
      <Pressable
        role="button"
        aria-label={t('common.close')}
        tabIndex={active ? 0 : -1}
        onPress={onClose}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { position: 'absolute', top: -2000, bottom: -120, zIndex: 1, elevation: 1 },
  // Without its reach below the page, which would let a browser scroll into nothing.
  inactive: { bottom: 0, pointerEvents: 'none' },
});

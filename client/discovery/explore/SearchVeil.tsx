import { StyleSheet, View, type ViewStyle } from 'react-native';

import { hiddenFromReader } from '@/shell/ui/readerLabels';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { useLayout, useTheme } from '@/shell/theme';
import { useSideEdge } from '@/shell/ui/useSideEdge';
import { Veil } from '@/shell/ui/Veil';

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
  const { width, reading } = useLayout();
  const margin = useSideEdge() + spacing.lg;
  // From the page's column to the edges of the window, and no further: a browser could scroll there.
  const beside = (Math.min(width - 2 * margin, reading) - width) / 2;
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
      <Veil label={t('common.close')} onPress={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  veil: { position: 'absolute', top: -2000, bottom: -120, zIndex: 1, elevation: 1 },
  // Without its reach below the page, which would let a browser scroll into nothing.
  inactive: { bottom: 0, pointerEvents: 'none' },
});

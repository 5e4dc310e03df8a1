import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { brand } from '@/core/domain/brand';
import { spacing } from '@/core/domain/theme';
import { textStart } from '@/core/i18n/direction';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles, useLayout } from '@/shell/theme';

import { T } from './T';
import { useSideEdge } from './useSideEdge';
import { WordmarkText } from './WordmarkText';

export interface SpaceTopBarProps {
  /** Names the space. */
  subtitle: string;
  start?: ReactNode;
  end?: ReactNode;
}

/** The room of a round button in the bar, kept free so that the wordmark never moves. */
export const TOP_BAR_ROUND = 44;

export function SpaceTopBar({ subtitle, start, end }: SpaceTopBarProps) {
  const styles = useStyles();
  const { rtl } = useI18n();
  const { reading } = useLayout();
  const { top } = useSafeAreaInsets();
  const edge = useSideEdge();
  return (
    <View
      style={[styles.frame, { paddingTop: top + spacing.xs, paddingHorizontal: edge + spacing.lg }]}
    >
      <View style={[styles.row, { maxWidth: reading }]}>
        {start}
        <View style={styles.brand}>
          <WordmarkText
            aria-label={`${brand.name}, ${subtitle}`}
            style={{ textAlign: textStart(rtl) }}
          />
          <T variant="caption" color="textMuted" numberOfLines={1}>
            {subtitle}
          </T>
        </View>
        {end ?? <View style={styles.noEnd} />}
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  frame: {
    backgroundColor: colors.background,
    borderBottomWidth: 1,
    borderBottomColor: colors.border,
  },
  row: {
    width: '100%',
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
    paddingBottom: spacing.sm,
  },
  brand: { flex: 1 },
  noEnd: { width: TOP_BAR_ROUND, height: TOP_BAR_ROUND },
}));

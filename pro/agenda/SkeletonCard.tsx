import { View } from 'react-native';

import { radius, spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';

export interface SkeletonCardProps {
  /** The least that it takes, so that the content does not push down what follows. */
  height: number;
  label: string;
  lines?: number;
}

/** Stands in place of a card while its data loads. */
export function SkeletonCard({ height, label, lines = 2 }: SkeletonCardProps) {
  const styles = useStyles();
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-busy
      style={[styles.card, { minHeight: height }]}
    >
      <View style={[styles.bar, styles.title]} />
      {Array.from({ length: lines }, (_, line) => (
        <View key={line} style={[styles.bar, { width: line % 2 === 0 ? '85%' : '60%' }]} />
      ))}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  card: {
    gap: spacing.md,
    padding: spacing.lg,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 24,
    backgroundColor: colors.surface,
  },
  bar: { height: 16, borderRadius: radius.pill, backgroundColor: colors.surfaceMuted },
  title: { width: '35%', height: 12 },
}));

import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { makeStyles, useLayout } from '@/shell/theme';

/** The shape of a page that is still loading. */
export function PageSkeleton() {
  const styles = useStyles();
  const { reading } = useLayout();
  return (
    <View aria-hidden style={styles.page}>
      <View style={[styles.column, { maxWidth: reading }]}>
        <View style={styles.heading} />
        <View style={[styles.line, styles.intro]} />
        <CardSkeleton rows={4} />
        <CardSkeleton rows={3} />
      </View>
    </View>
  );
}

function CardSkeleton({ rows }: { rows: number }) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      {Array.from({ length: rows }, (_, row) => (
        <View key={row} style={styles.row}>
          <View style={styles.round} />
          <View style={[styles.line, styles.rest]} />
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, padding: spacing.lg, backgroundColor: colors.background, overflow: 'hidden' },
  column: { width: '100%', alignSelf: 'center', gap: spacing.lg },
  heading: { width: '55%', height: 28, borderRadius: 8, backgroundColor: colors.surfaceMuted },
  line: { height: 14, borderRadius: 7, backgroundColor: colors.surfaceMuted },
  intro: { width: '80%' },
  rest: { flex: 1 },
  card: {
    gap: spacing.lg,
    padding: spacing.lg,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 18,
    backgroundColor: colors.surface,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  round: { width: 32, height: 32, borderRadius: 16, backgroundColor: colors.surfaceMuted },
}));

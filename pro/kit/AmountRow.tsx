import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { isolate, makeStyles } from '@/shell/theme';
import { T } from '@/shell/ui';

export interface AmountRowProps {
  label: string;
  /** How many make up the amount. */
  count?: number;
  /** Already formatted. */
  value: string;
  strong?: boolean;
}

export function AmountRow({ label, count, value, strong = false }: AmountRowProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <T variant={strong ? 'bodyStrong' : 'body'} style={styles.label}>
        {count === undefined ? label : isolate(label)}
        {count !== undefined && (
          <T variant="small" color="textMuted">
            {`  × ${count}`}
          </T>
        )}
      </T>
      <T variant="bodyStrong" style={styles.value}>
        {value}
      </T>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingVertical: spacing.sm,
    borderBottomWidth: 1,
    borderBottomColor: colors.border,
  },
  label: { flex: 1 },
  value: { fontVariant: ['tabular-nums'] },
}));

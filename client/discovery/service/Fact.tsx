import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { Icon, T, type IconName } from '@/shell/ui';

export interface FactProps {
  icon: IconName;
  label: string;
  value: string;
  note?: string;
}

export function Fact({ icon, label, value, note }: FactProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.circle}>
        <Icon name={icon} color="accent" />
      </View>
      <View style={styles.texts}>
        <T variant="small" color="textMuted">
          {label}
        </T>
        <T variant="bodyStrong">{value}</T>
        {note && (
          <T variant="caption" color="textMuted" style={styles.note}>
            {note}
          </T>
        )}
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.md },
  circle: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.accentSoft,
  },
  texts: { flex: 1 },
  note: { marginTop: spacing.xs },
}));

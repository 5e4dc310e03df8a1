import type { ReactNode } from 'react';
import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Icon, T } from '@/shell/ui';

export function TrackLegend({ isLive }: { isLive: boolean }) {
  const { t } = useI18n();
  const styles = useStyles();
  return (
    <View style={styles.legend}>
      <Item label={t('trip.planned')}>
        <View style={styles.planned} />
      </Item>
      <Item label={t('trip.received')}>
        <View style={[styles.received, !isLive && styles.old]} />
      </Item>
      <Item label={t('trip.destination')}>
        <Icon name="home" size={14} color="textMuted" />
      </Item>
    </View>
  );
}

function Item({ label, children }: { label: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.item}>
      {children}
      <T variant="caption" color="textMuted">
        {label}
      </T>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  legend: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.lg, rowGap: spacing.xs },
  item: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  planned: {
    width: 18,
    borderTopWidth: 3,
    borderStyle: 'dotted',
    borderColor: colors.textMuted,
  },
  received: { width: 18, height: 4, borderRadius: 2, backgroundColor: colors.accent },
  old: { backgroundColor: colors.textMuted },
}));

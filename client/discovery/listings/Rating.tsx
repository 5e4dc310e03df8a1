import { StyleSheet, View } from 'react-native';

import { useI18n } from '@/core/i18n/I18nProvider';
import { oneDecimal } from '@/shell/theme';
import { Badge, Stars, T } from '@/shell/ui';

export interface RatingProps {
  avg: number;
  count: number;
}

export function Rating({ avg, count }: RatingProps) {
  const { t, locale } = useI18n();
  if (count === 0) return <Badge tone="info" icon="leaf-outline" label={t('pro.new')} />;
  return (
    <View style={styles.row}>
      <Stars value={avg} size={14} />
      <T variant="small" color="textMuted">
        {`${oneDecimal(avg, locale)} · ${t('pro.reviewsCount', { count })}`}
      </T>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
});

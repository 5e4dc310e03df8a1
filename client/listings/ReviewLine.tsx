import { StyleSheet, View } from 'react-native';

import { useI18n } from '@/core/i18n/I18nProvider';
import { oneDecimal } from '@/shell/theme';
import { Icon, T } from '@/shell/ui';

export interface ReviewLineProps {
  avg: number;
  count: number;
}

export function ReviewLine({ avg, count }: ReviewLineProps) {
  const { t, locale } = useI18n();
  return (
    <View style={styles.line}>
      <Icon name={count ? 'star' : 'chatbox-outline'} size={15} color="textMuted" />
      <T variant="small" color="textMuted" style={styles.text}>
        {count
          ? `${oneDecimal(avg, locale)} · ${t('pro.reviewsCount', { count })}`
          : t('v4.noReview')}
      </T>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
});

import { useRouter } from 'expo-router';
import { View } from 'react-native';

import type { LocationMode } from '@/market/place/locationMode';
import { spacing } from '@/core/domain/theme';
import type { Service } from '@/core/domain/types';
import { formatDuration, formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Icon, Pressable, T } from '@/shell/ui';
import { forwardChevron } from '@/shell/ui/forwardChevron';

export interface ServiceRowProps {
  service: Service;
  mode: LocationMode;
  isFirst: boolean;
}

export function ServiceRow({ service, mode, isFirst }: ServiceRowProps) {
  const { t, locale, rtl } = useI18n();
  const styles = useStyles();
  const router = useRouter();
  const duration = formatDuration(service.duration_minutes, locale);

  const open = () =>
    mode === 'home'
      ? router.push({ pathname: '/service/[id]', params: { id: service.id } })
      : router.push({
          pathname: '/category/[id]',
          params: { id: service.category_id, mode, serviceId: service.id },
        });
  const priceText = () => {
    if (mode === 'salon') return t('places.pricesByPlace');
    const cents = service.min_price_cents * service.min_quantity;
    return cents > 0 ? `${t('v4.from')} ${formatMoney(cents, locale)}` : '';
  };

  return (
    <Pressable
      role="button"
      aria-label={`${service.name}, ${duration}`}
      onPress={open}
      style={({ pressed }) => [styles.row, !isFirst && styles.next, pressed && styles.pressed]}
    >
      <View style={styles.texts}>
        <T variant="bodyStrong">{service.name}</T>
        <T variant="small" color="textMuted">
          {[duration, priceText()].filter(Boolean).join(' · ')}
        </T>
      </View>
      <Icon name={forwardChevron(rtl)} size={18} color="textMuted" />
    </Pressable>
  );
}

const useStyles = makeStyles((colors) => ({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingVertical: spacing.md,
    paddingHorizontal: spacing.lg,
  },
  next: { borderTopWidth: 1, borderTopColor: colors.border },
  pressed: { backgroundColor: colors.accentSoft },
  texts: { flex: 1 },
}));

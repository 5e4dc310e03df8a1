import { StyleSheet, View } from 'react-native';

import { durationText } from '@/market/catalogue/durationText';
import { FactLine } from '@/client/discovery/catalogue/FactLine';
import { ServiceArt } from '@/client/discovery/catalogue/ServiceArt';
import { useCity } from '@/market/place/useCity';
import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { spacing } from '@/core/domain/theme';
import type { Category, Service } from '@/core/domain/types';
import { formatDuration } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Badge, Gap, T } from '@/shell/ui';

export interface ServiceHeadProps {
  service: Service;
  category: Category | undefined;
}

export function ServiceHead({ service, category }: ServiceHeadProps) {
  const { t, locale } = useI18n();
  const { city } = useCity();
  const duration =
    service.pricing_type === 'fixed'
      ? formatDuration(service.duration_minutes, locale)
      : durationText(service, t, locale);
  return (
    <View style={styles.head}>
      <ServiceArt tall name={service.name} icon={category?.icon ?? 'sparkles-outline'} />
      <Gap size="xs" />
      <Badge tone="success" label={t('v4.bookWithKavo')} />
      <T variant="display" role="heading">
        {service.name}
      </T>
      <T variant="small" color="textMuted">
        {[category?.name, city.names[locale]].filter(Boolean).join(' · ')}
      </T>
      <FactLine icon="time-outline" iconSize={16} text={duration} />
      <T color="textMuted">{maskContacts(service.short_description)}</T>
    </View>
  );
}

const styles = StyleSheet.create({ head: { gap: spacing.sm } });

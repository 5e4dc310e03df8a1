import { useRouter } from 'expo-router';

import type { Service } from '@/core/domain/types';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Card, T } from '@/shell/ui';

import { CardTitle } from './CardTitle';
import { useCategoryVisit } from './useCategoryVisit';

export interface VisitNudgeProps {
  service: Pick<Service, 'category_id' | 'is_technical_visit'>;
  compact?: boolean;
}

/** Proposes the category's technical visit in place of the service, to those who are not sure. */
export function VisitNudge({ service, compact = false }: VisitNudgeProps) {
  const { t, locale } = useI18n();
  const router = useRouter();
  const visit = useCategoryVisit(service);
  if (!visit || service.is_technical_visit) return null;

  const price = formatMoney(visit.base_price_cents, locale);
  return (
    <Card>
      <CardTitle icon="help-circle-outline" title={t('visit.unsureTitle')} />
      {!compact && <T color="textMuted">{t('visit.unsureBody', { price })}</T>}
      <Button
        variant="secondary"
        icon="construct-outline"
        title={compact ? `${t('visit.unsureCta')} · ${price}` : t('visit.unsureCta')}
        onPress={() => router.push({ pathname: '/service/[id]', params: { id: visit.id } })}
      />
    </Card>
  );
}

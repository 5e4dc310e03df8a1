import type { Service } from '@/core/domain/types';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { T } from '@/shell/ui';

import { travelFor } from '@/market/catalogue/travelFor';
import { useZones } from '@/market/catalogue/useZones';

export interface TravelLineProps {
  service: Pick<Service, 'travel_fee_cents'>;
}

export function TravelLine({ service }: TravelLineProps) {
  const { t, locale } = useI18n();
  const { zones, zone, loaded } = useZones();
  if (!loaded) return null;
  const fee = travelFor(service, zone, zones);
  if (fee === 0) return null;
  return (
    <T variant="caption" color="textMuted">
      {fee === null
        ? t('card.travelVaries')
        : t('card.travelPlus', { amount: formatMoney(fee, locale) })}
    </T>
  );
}

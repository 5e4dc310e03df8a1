import { useQuery } from '@tanstack/react-query';

import { placeQueries } from '@/market/place/placeQueries';
import { useZone } from '@/market/place/ZoneContext';
import { useSettings } from '@/market/settings/useSettings';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Card, Divider, T } from '@/shell/ui';

import { Fact } from './Fact';
import { PriceFact, type LowestPrice, type PriceFactProps } from './PriceFact';
import type { ServicePlace } from './servicePlace';
import { travelFeeText } from './travelFeeText';

export interface ServiceFactsProps extends Pick<PriceFactProps, 'service'> {
  /** "unknown" after a failed read: the list below shows the error, and "nobody" would be a guess. */
  lowest: LowestPrice | 'unknown';
  place: ServicePlace;
}

/** What the service costs, what the way costs, and how it is paid. */
export function ServiceFacts({ service, lowest, place }: ServiceFactsProps) {
  const { t } = useI18n();
  return (
    <Card>
      {lowest !== 'unknown' && (
        <>
          <PriceFact service={service} lowest={lowest} />
          <Divider />
        </>
      )}
      {place.mode === 'salon' ? (
        <T variant="small" color="textMuted">
          {t(place.isProPlace ? 'place.proPlaceHint' : 'salon.placeHint')}
        </T>
      ) : (
        <TravelFact service={service} />
      )}
      <Divider />
      <Fact icon="cash-outline" label={t('service.payment')} value={t('service.paymentCash')} />
    </Card>
  );
}

function TravelFact({ service }: Pick<PriceFactProps, 'service'>) {
  const { t, locale } = useI18n();
  const { zoneId } = useZone();
  const { data: zones } = useQuery(placeQueries.zones());
  const { data: settings } = useSettings();
  const zone = zones?.find(({ id }) => id === zoneId) ?? null;
  return (
    <Fact
      icon="car-outline"
      label={t('service.travelFee')}
      value={travelFeeText({ service, zone, zones, settings }, t, locale)}
      note={t('service.travelSeparate')}
    />
  );
}

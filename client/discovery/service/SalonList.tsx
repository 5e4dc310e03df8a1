import { useQuery } from '@tanstack/react-query';
import { use, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { findPosition, type PositionFailure } from '@/market/place/findPosition';
import { useCity } from '@/market/place/useCity';
import { OriginMap } from '@/client/discovery/listings/OriginMap';
import { spacing } from '@/core/domain/theme';
import type { GeoPoint, Service } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Notice, Query, Section, T } from '@/shell/ui';
import { PageView } from '@/shell/ui/PageView';
import { scrollToPart } from '@/shell/ui/scrollToPart';

import { SalonOfferCard } from './SalonOfferCard';
import { salonsByDistance } from './salonsByDistance';
import { serviceQueries } from '@/market/catalogue/serviceQueries';

export interface SalonListProps {
  service: Pick<Service, 'id'>;
  need?: string;
}

/** Where the client can go for the service, nearest first. */
export function SalonList({ service, need }: SalonListProps) {
  const { t } = useI18n();
  const { city, filter = null } = useCity();
  const salons = useQuery(serviceQueries.salons(service.id, filter));
  const [origin, setOrigin] = useState<GeoPoint | null>(null);

  return (
    <Section title={t('salon.listTitle')}>
      <T variant="small" color="textMuted">
        {t('discovery.privacy')}
      </T>
      <OriginChoice origin={origin} onChange={setOrigin} />
      <T variant="bodyStrong">{t('discovery.kavoPartners')}</T>
      <Query query={salons}>
        {(rows) =>
          rows.length === 0 ? (
            <Notice tone="neutral" icon="storefront-outline" text={t('salon.none')} />
          ) : (
            <View style={styles.cards}>
              {salonsByDistance(rows, origin ?? city.center).map((item) => (
                <SalonOfferCard
                  key={item.salon.professional_service_id}
                  serviceId={service.id}
                  need={need}
                  {...item}
                />
              ))}
            </View>
          )
        }
      </Query>
    </Section>
  );
}

interface OriginChoiceProps {
  /** From where distances are measured; null: from the city's centre. */
  origin: GeoPoint | null;
  onChange: (origin: GeoPoint | null) => void;
}

function OriginChoice({ origin, onChange }: OriginChoiceProps) {
  const { t, locale } = useI18n();
  const { city } = useCity();
  const [isLocating, setLocating] = useState(false);
  const [failure, setFailure] = useState<PositionFailure | null>(null);
  const [isMapOpen, setMapOpen] = useState(false);
  const page = use(PageView);
  const choice = useRef<View>(null);

  const locate = async () => {
    setLocating(true);
    setFailure(null);
    const position = await findPosition('balanced');
    setLocating(false);
    if (typeof position === 'string') setFailure(position);
    else onChange({ latitude: position.latitude, longitude: position.longitude });
  };

  return (
    <View ref={choice} collapsable={false} style={styles.origin}>
      <Button
        variant="secondary"
        icon="navigate-outline"
        title={t(origin ? 'discovery.updatePosition' : 'salon.nearest')}
        loading={isLocating}
        onPress={() => void locate()}
      />
      {!origin && (
        <T variant="caption" color="textMuted">
          {t('salon.sortedFromCenter', { city: city.names[locale] })}
        </T>
      )}
      <Button
        variant="ghost"
        title={t(isMapOpen ? 'discovery.hideMap' : 'discovery.manual')}
        onPress={() => setMapOpen(!isMapOpen)}
      />
      {failure && (
        <Notice
          tone="neutral"
          announce
          text={t(failure === 'denied' ? 'address.denied' : 'address.unavailable')}
        />
      )}
      {isMapOpen && (
        <OriginMap
          origin={origin}
          privacyText={t('discovery.privacy')}
          confirmLabel={t('discovery.searchHere')}
          onPick={(point) => {
            onChange(point);
            setMapOpen(false);
            // Without the map the page would stand below the nearest.
            scrollToPart(page?.current ?? null, choice.current);
          }}
          onRemove={() => onChange(null)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  origin: { gap: spacing.sm },
  cards: { gap: spacing.md },
});

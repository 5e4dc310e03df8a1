import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useZones } from '@/market/catalogue/useZones';
import { LocationFailure } from '@/market/place/LocationFailure';
import { placeQueries } from '@/market/place/placeQueries';
import { useCity } from '@/market/place/useCity';
import { useShareLocation } from '@/market/place/useShareLocation';
import { useZone } from '@/market/place/ZoneContext';
import type { OfferListing } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import type { Service } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Notice, Query, Section, T, type QueryState } from '@/shell/ui';

import { OfferRows } from './OfferRows';

export interface HomeOfferListProps {
  service: Service;
  offers: QueryState<OfferListing[]>;
  selectedId: string | null;
  onSelect: (offerId: string | null) => void;
}

/** Who comes to the client's home for the service. */
export function HomeOfferList({ service, offers, selectedId, onSelect }: HomeOfferListProps) {
  const { t, locale } = useI18n();
  const city = useCity().city.names[locale];
  const { located } = useZone();
  const { zone } = useZones();

  return (
    <Section
      title={t('v4.professionals')}
      action={
        <T variant="small" color="textMuted">
          {t('v4.inCity', { city })}
        </T>
      }
    >
      {!located && <ShareLocation />}
      {!zone && Boolean(offers.data?.length) && (
        <Notice tone="neutral" icon="location-outline" text={t('service.chooseZoneForTotal')} />
      )}
      <Query query={offers}>
        {(rows) =>
          rows.length === 0 ? (
            <Notice tone="neutral" icon="sparkles-outline" text={t('v4.noProsYet', { city })} />
          ) : (
            <OfferRows
              service={service}
              offers={rows}
              selectedId={selectedId}
              onSelect={onSelect}
            />
          )
        }
      </Query>
      <VerifiedProfile />
    </Section>
  );
}

function ShareLocation() {
  const { t } = useI18n();
  const { data: zones, refetch } = useQuery(placeQueries.zones());
  const { share, busy, error } = useShareLocation(zones, refetch);
  return (
    <View style={styles.group}>
      <Button
        variant="secondary"
        icon="navigate-outline"
        title={t(busy ? 'home.locating' : 'home.shareLocation')}
        loading={busy}
        onPress={() => void share()}
      />
      {error && <LocationFailure failure={error} />}
    </View>
  );
}

function VerifiedProfile() {
  const { t } = useI18n();
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.group}>
      <Button
        variant="ghost"
        icon="shield-checkmark-outline"
        title={t('service.verifiedTitle')}
        onPress={() => setOpen(!isOpen)}
      />
      {isOpen && (
        <Notice
          tone="neutral"
          icon="shield-checkmark-outline"
          announce
          text={t('service.verifiedBody')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ group: { gap: spacing.sm } });

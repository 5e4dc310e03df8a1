import { useRouter } from 'expo-router';
import { memo } from 'react';

import { FactLine } from '@/client/discovery/catalogue/FactLine';
import { ListingCard } from './ListingCard';
import { ReviewLine } from './ReviewLine';
import { readerLine } from '@/shell/ui/readerLabels';
import { formatDistance } from '@/core/domain/salonPlaces';
import type { Category } from '@/core/domain/types';
import { useZoneName } from '@/market/catalogue/useZoneName';
import { useI18n } from '@/core/i18n/I18nProvider';
import { T } from '@/shell/ui';

import type { SalonPlaceRow } from './useSalonPlaces';

export interface SalonCardProps {
  item: SalonPlaceRow;
  categories: readonly Category[];
  /** The category that the screen is about. */
  categoryId?: string;
}

export const SalonCard = memo(function SalonCard({ item, categories, categoryId }: SalonCardProps) {
  const { t, locale } = useI18n();
  const router = useRouter();
  const zoneName = useZoneName();
  const { place, distance_m } = item;

  const offered = place.category_ids.flatMap(
    (id) => categories.find((category) => category.id === id) ?? [],
  );
  const main = offered.find(({ id }) => id === categoryId) ?? offered[0];
  const names = offered.map(({ name }) => name);
  const distance =
    distance_m !== null && t('places.distance', { d: formatDistance(distance_m, locale) });
  const whereabouts = [distance, place.zone_name && zoneName(place.zone_name)]
    .filter(Boolean)
    .join(' · ');

  const openProfile = () =>
    router.push({
      pathname: '/professional/[id]',
      params: { id: place.professional_id, mode: 'salon', ...(main && { categoryId: main.id }) },
    });

  return (
    <ListingCard
      name={place.display_name}
      icon={main?.icon ?? 'storefront-outline'}
      photo={place.avatar_path}
      label={readerLine(place.display_name, names.join(', '), whereabouts)}
      priceCents={place.min_price_cents}
      priceNote={t('places.ownPrices')}
      badge={t('places.partner')}
      onPress={openProfile}
    >
      {names.length > 0 && (
        <T variant="small" color="textMuted">
          {names.join(' · ')}
        </T>
      )}
      {whereabouts !== '' && <FactLine icon="location-outline" text={whereabouts} />}
      <ReviewLine avg={place.rating_avg} count={place.rating_count} />
      <FactLine icon="checkmark-circle-outline" text={t('places.accepts')} />
    </ListingCard>
  );
});

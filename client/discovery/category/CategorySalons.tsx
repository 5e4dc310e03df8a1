import { ListingRows } from '@/client/discovery/listings/ListingRows';
import { SalonCards } from '@/client/discovery/listings/SalonCards';
import type { Listing } from '@/client/discovery/listings/useProListings';
import { useZone } from '@/market/place/ZoneContext';
import { OriginBar } from '@/client/discovery/listings/OriginBar';
import type { SalonPlaceRow } from '@/client/discovery/listings/useSalonPlaces';
import type { Category } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Notice, Section } from '@/shell/ui';

export interface CategorySalonsProps {
  salons: Listing<SalonPlaceRow>;
  categories: readonly Category[];
  categoryId: string;
}

export function CategorySalons({ salons, categories, categoryId }: CategorySalonsProps) {
  const { t } = useI18n();
  const { origin } = useZone();
  return (
    <Section title={t(origin ? 'places.nearTitle' : 'places.partnersTitle')}>
      <OriginBar />
      <ListingRows
        listing={salons}
        empty={<Notice tone="neutral" icon="storefront-outline" text={t('places.none')} />}
      >
        {(rows) => <SalonCards wide rows={rows} categories={categories} categoryId={categoryId} />}
      </ListingRows>
    </Section>
  );
}

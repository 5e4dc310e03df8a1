import { useRouter } from 'expo-router';
import { memo } from 'react';

import { useZoneName } from '@/market/catalogue/useZoneName';
import type { LocationMode } from '@/market/place/locationMode';
import { useCity } from '@/market/place/useCity';
import { useI18n } from '@/core/i18n/I18nProvider';
import { T } from '@/shell/ui';

import { ListingCard } from './ListingCard';
import type { ProListingRow } from './proListingRows';
import { ReviewLine } from './ReviewLine';

export interface ProCardProps {
  pro: ProListingRow;
  categoryName: string;
  /** The category's icon, as the catalogue names it. */
  icon: string;
  mode: LocationMode;
}

export const ProCard = memo(function ProCard({ pro, categoryName, icon, mode }: ProCardProps) {
  const { t, locale } = useI18n();
  const { city } = useCity();
  const router = useRouter();
  const zoneName = useZoneName();

  const place = pro.zone_name
    ? zoneName(pro.zone_name)
    : t('v4.inCity', { city: city.names[locale] });
  const reach = mode === 'home' ? t('v4.comesToYou') : place;
  const openProfile = () =>
    router.push({
      pathname: '/professional/[id]',
      params: { id: pro.id, mode, categoryId: pro.category_id },
    });

  return (
    <ListingCard
      name={pro.name}
      icon={icon}
      photo={pro.photo}
      label={`${pro.name}, ${categoryName}`}
      priceCents={pro.min_price_cents}
      badge={t('v4.bookWithKavo')}
      onPress={openProfile}
    >
      <T variant="small" color="textMuted">
        {`${categoryName} · ${reach}`}
      </T>
      <ReviewLine avg={pro.rating_avg} count={pro.rating_count} />
    </ListingCard>
  );
});

import { memo } from 'react';

import { SalonCard, type SalonCardProps } from './SalonCard';
import type { SalonPlaceRow } from './useSalonPlaces';
import { SeenGrid, type GridProps } from '@/shell/ui';

export interface SalonCardsProps
  extends Pick<GridProps, 'columns' | 'wide'>, Pick<SalonCardProps, 'categories' | 'categoryId'> {
  rows: readonly SalonPlaceRow[];
}

/** A list that has not changed is left alone during typing. */
export const SalonCards = memo(function SalonCards({
  rows,
  categories,
  categoryId,
  ...grid
}: SalonCardsProps) {
  return (
    <SeenGrid
      {...grid}
      rows={rows}
      renderRow={(item) => (
        <SalonCard
          key={item.place.professional_id}
          item={item}
          categories={categories}
          categoryId={categoryId}
        />
      )}
    />
  );
});

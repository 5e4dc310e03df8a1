import { memo } from 'react';

import type { ProListingRow } from './proListingRows';
import { ProCard } from './ProCard';
import type { Category } from '@/core/domain/types';
import { SeenGrid, type GridProps } from '@/shell/ui';

export interface ProCardsProps extends Pick<GridProps, 'columns' | 'wide'> {
  rows: readonly ProListingRow[];
  categoryById: ReadonlyMap<string, Category>;
}

/** Professionals who come to the client. A list that has not changed is left alone during typing. */
export const ProCards = memo(function ProCards({ rows, categoryById, ...grid }: ProCardsProps) {
  return (
    <SeenGrid
      {...grid}
      rows={rows}
      renderRow={(pro) => {
        const category = categoryById.get(pro.category_id);
        return (
          <ProCard
            key={pro.id}
            pro={pro}
            categoryName={category?.name ?? ''}
            icon={category?.icon ?? 'sparkles-outline'}
            mode="home"
          />
        );
      }}
    />
  );
});

import { useMemo } from 'react';

import { ListingRows } from '@/client/discovery/listings/ListingRows';
import { ProCards } from '@/client/discovery/listings/ProCards';
import type { ProListingRow } from '@/client/discovery/listings/proListingRows';
import type { Listing } from '@/client/discovery/listings/useProListings';
import type { Category } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Notice, Section } from '@/shell/ui';

import { CategorySoon, type CategorySoonProps } from './CategorySoon';
import { SortChips } from './SortChips';
import { sortListing, type ListingSort } from './sortListing';

export interface CategoryProsProps {
  pros: Listing<ProListingRow>;
  categories: readonly Category[];
  /** What was searched, without white space around it. */
  query: string;
  sort: ListingSort;
  onSort: (sort: ListingSort) => void;
  /** The alert to offer when there is nobody; null while the list is narrowed. */
  soon: CategorySoonProps | null;
}

export function CategoryPros({ pros, categories, query, sort, onSort, soon }: CategoryProsProps) {
  const { t } = useI18n();
  const sorted = useMemo(() => sortListing(pros.rows, sort), [pros.rows, sort]);
  const categoryById = useMemo(
    () => new Map(categories.map((category) => [category.id, category])),
    [categories],
  );

  const nobody = soon ? (
    <CategorySoon {...soon} />
  ) : (
    <Notice
      tone="neutral"
      icon="search-outline"
      text={query ? t('home.noResult', { query }) : t('v4.noPros')}
    />
  );
  return (
    <Section title={t('v4.bookOnKavo')}>
      <ListingRows listing={pros} empty={nobody}>
        {(rows) => (
          <>
            {rows.length > 1 && <SortChips value={sort} onChange={onSort} />}
            <ProCards wide rows={sorted} categoryById={categoryById} />
          </>
        )}
      </ListingRows>
    </Section>
  );
}

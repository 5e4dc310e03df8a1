/*
 * Shows who offers what was typed in the search field. The settled term goes to the backend and
 * comes back as services; those services then feed a second read, for salons or for professionals
 * as the mode decides. The raw text is kept apart from the term and serves only the words on
 * screen and the described need.
 */
import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { catalogueQueries } from '@/market/catalogue/catalogueQueries';
import { DescribeNeed } from '@/client/discovery/catalogue/DescribeNeed';
import { ListingRows } from '@/client/discovery/listings/ListingRows';
import { ProCards } from '@/client/discovery/listings/ProCards';
import { SalonCards } from '@/client/discovery/listings/SalonCards';
import { useProListings } from '@/client/discovery/listings/useProListings';
import { useZone } from '@/market/place/ZoneContext';
import { OriginBar } from '@/client/discovery/listings/OriginBar';
import { useSalonPlaces } from '@/client/discovery/listings/useSalonPlaces';
import { spacing } from '@/core/domain/theme';
import type { Service } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Empty, Query, Section } from '@/shell/ui';

import type { HomeCatalogue } from './useHomeCatalogue';

export interface SearchResultsProps {
  /** As typed, without white space around it. */
  text: string;
  /** What the backend is asked; it follows the text once that rests. */
  term: string;
  /**
   * Supplies the mode and the categories for the cards; the services found come from the query
   * below, not from here.
   */
  catalogue: HomeCatalogue;
}

/** Who offers what the client typed. */
export function SearchResults({ text, term, catalogue }: SearchResultsProps) {
  const { t } = useI18n();
  const { origin } = useZone();
  // While a new term is being fetched, the services of the term before stay as placeholder, so the
  // list does not fall back to a loading state with each change. The rows can therefore belong to
  // an older term for a moment.
  const found = useQuery({
    ...catalogueQueries.foundServices(term),
    placeholderData: keepPreviousData,
  });
  const { mode, allCategories } = catalogue;
  // Quotes the text as it stands in the field, which can be ahead of the term that was asked.
  const empty = <Empty icon="search-outline" title={t('home.noResult', { query: text })} />;

  // Salon mode ends here, so the offer to describe a need appears only with professionals.
  if (mode === 'salon') {
    return (
      <View style={styles.results}>
        <Section title={t(origin ? 'places.nearTitle' : 'places.partnersTitle')}>
          <OriginBar />
          <Query query={found}>
            {(services) => <FoundSalons services={services} catalogue={catalogue} empty={empty} />}
          </Query>
        </Section>
      </View>
    );
  }
  return (
    <View style={styles.results}>
      <Section title={t('v4.bookOnKavo')}>
        <Query query={found}>
          {(services) => <FoundPros services={services} catalogue={catalogue} empty={empty} />}
        </Query>
        <DescribeNeed need={text} categories={allCategories} />
      </Section>
    </View>
  );
}

interface FoundProps {
  /**
   * May still be the services of the previous term, as the query keeps them while it fetches.
   */
  services: Service[];
  catalogue: HomeCatalogue;
  empty: React.ReactElement;
}

/**
 * A component of its own because its hook needs the found services, which exist only inside the
 * Query's render function, where a hook may not be called directly.
 */
function FoundPros({ services, catalogue, empty }: FoundProps) {
  const { zoneId } = useZone();
  // The zone is passed in, so a change of zone gives the listing new input even when the services
  // stay the same.
  const pros = useProListings(services, 'home', zoneId);
  return (
    <ListingRows listing={pros} empty={empty}>
      {(rows) => <ProCards rows={rows} categoryById={catalogue.categoryById} columns={1} />}
    </ListingRows>
  );
}

/**
 * The counterpart for salons, split off for the same reason; it passes no zone itself.
 */
function FoundSalons({ services, catalogue, empty }: FoundProps) {
  const salons = useSalonPlaces(services);
  return (
    <ListingRows listing={salons} empty={empty}>
      {(rows) => <SalonCards rows={rows} categories={catalogue.allCategories} columns={1} />}
    </ListingRows>
  );
}

const styles = StyleSheet.create({
  // Above the veil, as the field is. Its title brings most of the distance to the field.
  results: { zIndex: 2, elevation: 2, marginTop: -spacing.sm },
});

/*
 * Draws the home tab's sections while nothing is searched: a grid of categories and, beneath it,
 * either salons or professionals as the catalogue's mode decides. The catalogue, the listings and
 * the links come in as props, while language, city and zone come from hooks. Data passes two gates
 * on its way down: the lower section waits for the categories to be answered, and its rows then
 * wait for a catalogue read of their own. Only after both is the matching listing drawn, cut to a
 * small number of rows.
 */
import { CategoryGrid } from '@/client/discovery/catalogue/CategoryGrid';
import { ListingRows } from '@/client/discovery/listings/ListingRows';
import { ProCards } from '@/client/discovery/listings/ProCards';
import { SalonCards } from '@/client/discovery/listings/SalonCards';
import { useCity } from '@/market/place/useCity';
import { useZone } from '@/market/place/ZoneContext';
import { OriginBar } from '@/client/discovery/listings/OriginBar';
import { useI18n } from '@/core/i18n/I18nProvider';
import { joinReads, Notice, Query, Section, T, useAnswered } from '@/shell/ui';

import type { HomeCatalogue } from './useHomeCatalogue';
import type { HomeLinks } from './useHomeLinks';
import type { HomeListings } from './useHomeListings';

export interface HomeDiscoveryProps {
  catalogue: HomeCatalogue;
  listings: HomeListings;
  links: HomeLinks;
}

/** What the home tab offers to a client who searches nothing. */
export function HomeDiscovery({ catalogue, listings, links }: HomeDiscoveryProps) {
  const { t } = useI18n();
  // Read before the early return below, since React needs the same hooks in the same order on each
  // draw.
  const isOpen = useAnswered(catalogue.categories);
  // The second read follows the mode and is the same one that the lower section wraps in its
  // Query, so a failure of a read this mode does not show cannot count here.
  const reads = [
    catalogue.categories,
    catalogue.mode === 'salon' ? catalogue.services : catalogue.popular,
  ];
  // Without a connection one error says it all.
  if (reads.every(({ isError, data }) => isError && data === undefined)) {
    // Reached only when both reads failed and neither holds data, so there is nothing to draw and
    // the child returns null. If one read still has data, even after a failed refresh, the
    // sections are drawn and each Query deals with its own read.
    return <Query query={joinReads(...reads)}>{() => null}</Query>;
  }
  return (
    <>
      <Section title={t('v4.yourServices')}>
        <Query query={catalogue.categories}>
          {() => (
            <CategoryGrid
              categories={catalogue.shownCategories}
              onPick={links.openCategory}
              allLabel={t('grid.allServices')}
              onAll={links.openAllServices}
            />
          )}
        </Query>
      </Section>
      {isOpen &&
        (catalogue.mode === 'salon' ? (
          <Salons catalogue={catalogue} salons={listings.salons} />
        ) : (
          <Professionals catalogue={catalogue} pros={listings.pros} />
        ))}
    </>
  );
}

/**
 * Most salons shown here: slice turns 9 rows into 6 and leaves 3 rows as they are.
 */
const MAX_SALONS = 6;
/**
 * The same kind of cap for professionals; the listing itself keeps its full length.
 */
const MAX_PROS = 4;

interface SalonsProps {
  catalogue: HomeCatalogue;
  salons: HomeListings['salons'];
}

function Salons({ catalogue, salons }: SalonsProps) {
  const { t } = useI18n();
  // The origin only chooses the title here: "near" wording needs a point to measure from, and
  // without one the section speaks of partners.
  const { origin } = useZone();
  return (
    <Section title={t(origin ? 'places.nearTitle' : 'places.partnersTitle')}>
      <OriginBar />
      <Query query={catalogue.services}>
        {() => (
          <ListingRows
            listing={salons}
            empty={<Notice tone="neutral" icon="storefront-outline" text={t('places.none')} />}
          >
            {(rows) => (
              <SalonCards
                rows={rows.slice(0, MAX_SALONS)}
                categories={catalogue.allCategories}
                columns={1}
              />
            )}
          </ListingRows>
        )}
      </Query>
    </Section>
  );
}

interface ProfessionalsProps {
  catalogue: HomeCatalogue;
  pros: HomeListings['pros'];
}

function Professionals({ catalogue, pros }: ProfessionalsProps) {
  const { t, locale } = useI18n();
  const { city } = useCity();
  // Being located changes no row in this component; it only removes the hint at the end of the
  // section.
  const { located } = useZone();
  return (
    <Section
      title={t('v4.discover')}
      action={
        <T variant="small" color="textMuted">
          {t('v4.inCity', { city: city.names[locale] })}
        </T>
      }
    >
      <Query query={catalogue.popular}>
        {() => (
          <ListingRows
            listing={pros}
            empty={<Notice tone="neutral" icon="search-outline" text={t('v4.noPros')} />}
          >
            {(rows) => (
              <ProCards rows={rows.slice(0, MAX_PROS)} categoryById={catalogue.categoryById} />
            )}
          </ListingRows>
        )}
      </Query>
      {!located && <Notice tone="neutral" icon="location-outline" text={t('v4.exploreHint')} />}
    </Section>
  );
}

import { useQuery } from '@tanstack/react-query';
import { router } from 'expo-router';

import { translate } from '@/core/i18n/translate';
import {
  PageHeader,
  Panel,
  proQueries,
  Stat,
  StatGrid,
  useDossier,
  usePro,
  useRowsOnScroll,
  type ProScreenProps,
} from '@/pro/kit';
import { QR_LINKS_HREF } from '@/pro/menu';
import { Button, Query, Screen, T } from '@/shell/ui';

import { ReviewCard } from './ReviewCard';

const ROWS = 20;

/** What clients say of the professional, to answer or to report. */
export function ReviewsScreen({ go }: Partial<Pick<ProScreenProps, 'go'>>) {
  const { tx } = usePro();
  const reviews = useQuery(proQueries.reviews());
  const { count, onScroll } = useRowsOnScroll(ROWS);
  return (
    <Screen onScroll={onScroll}>
      <PageHeader title={tx.reviews.title} subtitle={tx.reviews.sub} />
      <Panel>
        <Rating />
        <Query query={reviews}>
          {(rows) =>
            rows.length === 0 ? (
              <NoReviews canShare={go !== undefined} />
            ) : (
              rows.slice(0, count).map((review) => <ReviewCard key={review.id} review={review} />)
            )
          }
        </Query>
      </Panel>
    </Screen>
  );
}

function Rating() {
  const { tx, locale } = usePro();
  const professional = useDossier().data?.professional;
  const average = professional?.rating_count ? professional.rating_avg.toFixed(1) : null;
  const hasComma = locale === 'fr' || locale === 'es';
  return (
    <StatGrid>
      <Stat
        label={tx.reviews.avg}
        value={average ? `${hasComma ? average.replace('.', ',') : average} / 5` : '—'}
      />
      <Stat label={tx.reviews.count} value={professional?.rating_count ?? 0} />
    </StatGrid>
  );
}

function NoReviews({ canShare }: { canShare: boolean }) {
  const { locale } = usePro();
  return (
    <>
      <T color="textMuted">{translate(locale, 'proEmpty.reviews')}</T>
      {canShare && (
        <Button
          variant="secondary"
          title={translate(locale, 'proEmpty.reviewsAction')}
          onPress={() => router.push(QR_LINKS_HREF)}
          style={{ alignSelf: 'flex-start' }}
        />
      )}
    </>
  );
}

import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { ReviewLine } from '@/client/discovery/listings/ReviewLine';
import type { Professional, Review } from '@/core/api/records';
import { demoText } from '@/core/demo/seed/demoTexts';
import { spacing } from '@/core/domain/theme';
import { formatShortDate } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Card, Query, Section, Stars, T } from '@/shell/ui';

import { professionalQueries } from '@/market/catalogue/professionalQueries';
import { ProReply } from '@/market/catalogue/ProReply';

export interface ProfileReviewsProps {
  professional: Pick<Professional, 'id' | 'display_name'>;
}

export function ProfileReviews({ professional }: ProfileReviewsProps) {
  const { t } = useI18n();
  const reviews = useQuery(professionalQueries.reviews(professional.id));
  return (
    <Section title={t('v4.reviews')}>
      <Query query={reviews}>
        {(rows) =>
          rows.length === 0 ? (
            <View style={styles.none}>
              <ReviewLine avg={0} count={0} />
              <T variant="small" color="textMuted">
                {t('v4.reviewsNote')}
              </T>
            </View>
          ) : (
            <View style={styles.cards}>
              {rows.map((review) => (
                <ReviewCard key={review.id} review={review} proName={professional.display_name} />
              ))}
            </View>
          )
        }
      </Query>
    </Section>
  );
}

function ReviewCard({ review, proName }: { review: Review; proName: string }) {
  const { locale } = useI18n();
  return (
    <Card>
      <View style={styles.top}>
        <Stars value={review.rating} size={14} />
        <T variant="caption" color="textMuted">
          {formatShortDate(review.created_at, locale)}
        </T>
      </View>
      {review.comment !== '' && <T>{demoText(review.comment, locale)}</T>}
      <T variant="small" color="textMuted">
        {demoText(review.author_display, locale)}
      </T>
      <ProReply review={review} name={proName} />
    </Card>
  );
}

const styles = StyleSheet.create({
  none: { gap: spacing.xs },
  cards: { gap: spacing.md },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});

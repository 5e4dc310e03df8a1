import { useQuery } from '@tanstack/react-query';
import { Stack } from 'expo-router';
import { useRef, type RefObject } from 'react';
import { View, type ScrollView } from 'react-native';

import { useAuth } from '@/account/session';
import type { Review } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { useRowsOnScroll } from '@/pro/kit';
import { Empty, Notice, Query, Screen, T } from '@/shell/ui';
import { usePullToRefresh } from '@/shell/ui/usePullToRefresh';

import { myReviews } from './myReviews';
import { ReviewRow } from './ReviewRow';

const ROWS = 20;

/** The reviews outside the professionals' space, to answer each. */
export function MyReviewsScreen() {
  const { t } = useI18n();
  const { ready, profile } = useAuth();
  const reviews = useQuery({ ...myReviews(), enabled: profile !== null });
  const pull = usePullToRefresh(async () => {
    if (profile) await reviews.refetch();
  });
  const { count, onScroll } = useRowsOnScroll(ROWS);
  const scroll = useRef<ScrollView>(null);
  // A read that nobody asks for would stay under way for ever.
  const shown = ready && !profile ? { ...reviews, isPending: false, data: [] } : reviews;
  return (
    <Screen {...pull} scrollRef={scroll} onScroll={onScroll}>
      <Stack.Screen options={{ title: t('reviewReply.title') }} />
      <Query query={shown}>{(rows) => <Rows rows={rows.slice(0, count)} scroll={scroll} />}</Query>
    </Screen>
  );
}

interface RowsProps {
  rows: readonly Review[];
  scroll: RefObject<ScrollView | null>;
}

function Rows({ rows, scroll }: RowsProps) {
  const { t } = useI18n();
  return (
    <View style={{ gap: spacing.md }}>
      <T variant="small" color="textMuted">
        {t('reviewReply.intro')}
      </T>
      <Notice icon="shield-checkmark-outline" text={t('reviewReply.rules')} />
      {rows.length === 0 && <Empty icon="star-outline" title={t('reviewReply.empty')} />}
      {rows.map((review) => (
        <ReviewRow key={review.id} review={review} scroll={scroll} />
      ))}
    </View>
  );
}

import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import type { BookingSegment } from '@/client/booking/bookingQueries';
import type { BookingListRow } from './isToRate';
import { effectiveStatus } from '@/core/domain/bookingStatus';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { useTheme } from '@/shell/theme';
import { ErrorState, Notice } from '@/shell/ui';

import type { BookingPages } from './useBookingPages';

interface BookingListEndProps {
  segment: BookingSegment;
  rows: readonly BookingListRow[];
  pages: BookingPages;
}

/** What follows the last card: more of them on their way, or what the client waits for. */
export function BookingListEnd({ segment, rows, pages }: BookingListEndProps) {
  const { t } = useI18n();
  const { colors } = useTheme();

  if (pages.isFetchingNextPage) {
    return (
      <Below>
        <ActivityIndicator color={colors.accent} aria-label={t('common.loading')} />
      </Below>
    );
  }
  if (pages.isFetchNextPageError) {
    return <ErrorState error={pages.error} onRetry={() => void pages.fetchNextPage()} />;
  }
  if (segment === 'upcoming' && rows.some((row) => effectiveStatus(row) === 'pending')) {
    return (
      <Below>
        <Notice tone="neutral" icon="notifications-outline" text={t('v4.notifyHint')} />
      </Below>
    );
  }
  return null;
}

const Below = ({ children }: { children: ReactNode }) => (
  <View style={styles.below}>{children}</View>
);

const styles = StyleSheet.create({ below: { marginTop: spacing.lg } });

import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { bookableDays } from '@/client/booking/bookableDays';
import { bookingQueries } from '@/client/booking/bookingQueries';
import { DayStrip } from '@/client/booking/DayStrip';
import { useCatalogNames } from '@/market/catalogue/useCatalogNames';
import { useRules } from '@/market/settings/useSettings';
import type { Booking } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { addDays, localDay } from '@/core/domain/zonedTime';
import { formatDateTime } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Notice, Query, Screen, T, type QueryState } from '@/shell/ui';

import { MoveFooter } from './MoveFooter';
import { MoveTimes } from './MoveTimes';
import type { MoveBookingTo } from './useMoveBooking';

interface MoveFormProps {
  booking: Booking;
  offerId: string;
  /** The move is then a request, which the professional answers. */
  asksProfessional: boolean;
  move: MoveBookingTo;
  read: QueryState<unknown>;
}

export function MoveForm({ booking, offerId, asksProfessional, move, read }: MoveFormProps) {
  const { chooseStart } = move;
  const [today] = useState(() => localDay(new Date()));
  const [chosenDay, setChosenDay] = useState<string | null>(null);
  // The booking keeps its member of the team: only their free times count.
  const search = { offerId, quantity: booking.quantity, memberId: booking.team_member_id ?? null };
  const { data: firstFreeDay } = useQuery({
    ...bookingQueries.firstFreeDayToMove(search, today),
    enabled: chosenDay === null,
  });
  const day = chosenDay ?? firstFreeDay ?? addDays(today, 1);
  const days = bookableDays(today);

  const chooseDay = (next: string) => {
    setChosenDay(next);
    chooseStart(null);
  };

  return (
    <Screen footer={<MoveFooter move={move} asksProfessional={asksProfessional} />}>
      <Query query={read}>
        {() => (
          <>
            <CurrentTime booking={booking} asksProfessional={asksProfessional} />
            <DayStrip days={days} selected={day} onSelect={chooseDay} />
            <MoveTimes
              search={search}
              day={day}
              nextDay={days[days.indexOf(day) + 1]}
              current={booking.scheduled_start}
              selected={move.start}
              onSelect={(start) => {
                // A day found later must not take the choice away.
                setChosenDay(day);
                chooseStart(start);
              }}
              onNextDay={chooseDay}
            />
          </>
        )}
      </Query>
    </Screen>
  );
}

function CurrentTime({
  booking,
  asksProfessional,
}: Pick<MoveFormProps, 'booking' | 'asksProfessional'>) {
  const { t, locale } = useI18n();
  const names = useCatalogNames();
  const rules = useRules();
  const movesLeft = rules.max_customer_reschedules - (booking.customer_reschedule_count ?? 0);
  return (
    <View style={styles.current}>
      <T variant="bodyStrong">{names.service(booking.service_id, booking.service_name)}</T>
      <T color="textMuted">
        {t('reschedule.current', { date: formatDateTime(booking.scheduled_start, locale) })}
      </T>
      <T variant="small" color="textMuted">
        {t('reschedule.pick')}
      </T>
      {asksProfessional && (
        <Notice tone="neutral" icon="time-outline" text={t('reschedule.asksPro')} />
      )}
      {booking.status === 'accepted' && (
        <T variant="small" color="textMuted">
          {t('reschedule.left', { n: String(movesLeft) })}
        </T>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ current: { gap: spacing.sm } });

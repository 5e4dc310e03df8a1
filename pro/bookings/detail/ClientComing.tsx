import { useQuery } from '@tanstack/react-query';
import { Linking, StyleSheet } from 'react-native';

import { isSupabaseConfigured } from '@/core/api/backend';
import type { ClientTripState } from '@/core/api/records';
import { distanceM } from '@/core/domain/geometry';
import { MINUTE_MS, toMs } from '@/core/domain/instants';
import { formatDistance } from '@/core/domain/salonPlaces';
import { settings } from '@/core/domain/settings';
import { minTouchTarget } from '@/core/domain/theme';
import { closureText } from '@/core/i18n/closureTexts';
import { Pressable, T } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { Box } from '../list/Box';
import { useBookingDetail } from './BookingDetailContext';
import { detailQueries } from './detailQueries';

const TRIP_POLL_MS = 20_000;

/** The client shares their way to a salon from two hours before the start to half an hour after. */
const isTripTime = (start: string, now: number): boolean =>
  Math.abs(toMs(start) - now - 45 * MINUTE_MS) <= 75 * MINUTE_MS;

/** How far the client still is from the salon. */
export function ClientComing() {
  const { locale } = useProLang();
  const { booking, now } = useBookingDetail();
  const isExpected =
    isSupabaseConfigured &&
    booking.status === 'accepted' &&
    booking.location_mode === 'salon' &&
    isTripTime(booking.scheduled_start, now);
  const { data: trip } = useQuery({
    ...detailQueries.clientTrip(booking.id),
    enabled: isExpected,
    refetchInterval: ({ state }) => state.data?.stage === 'en_route' && TRIP_POLL_MS,
  });
  // What was read last outlives the arrival.
  if (!isExpected || trip?.stage !== 'en_route' || !trip.last) return null;

  const texts = closureText(locale);
  const { latitude, longitude } = trip.last;
  const map = `https://${settings.hosts.google}/maps/search/?api=1&query=${latitude},${longitude}`;
  return (
    <Box tone="info">
      <T variant="bodyStrong">{texts.clientComing}</T>
      <T variant="small">{whereabouts(trip.destination, trip.last, locale, now)}</T>
      <Pressable
        role="link"
        style={styles.link}
        onPress={() => void Linking.openURL(map).catch(() => {})}
      >
        <T variant="bodyStrong" color="accent">
          {texts.seeMap}
        </T>
      </Pressable>
    </Box>
  );
}

function whereabouts(
  destination: ClientTripState['destination'],
  last: NonNullable<ClientTripState['last']>,
  locale: string,
  now: number,
): string {
  const texts = closureText(locale);
  const age = Math.max(0, Math.round((now - toMs(last.recorded_at)) / MINUTE_MS));
  const distance = destination && formatDistance(distanceM(destination, last), locale);
  return (distance ? `${texts.clientDistance(distance)} · ` : '') + texts.clientUpdated(age);
}

const styles = StyleSheet.create({ link: { minHeight: minTouchTarget, justifyContent: 'center' } });

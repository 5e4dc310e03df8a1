import { StyleSheet, View } from 'react-native';

import { formatDistance } from '@/core/domain/salonPlaces';
import { spacing } from '@/core/domain/theme';
import { formatTime } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Card, Icon, Notice, T } from '@/shell/ui';

import type { TripProgress, TripView } from './TripView';

export interface TripStatusProps {
  view: TripView;
  progress: TripProgress;
  isPolled: boolean;
}

/** When to expect the professional, and how far that can be trusted. */
export function TripStatus({ view: { step, isStopped }, progress, isPolled }: TripStatusProps) {
  const { t, locale } = useI18n();
  const { isSharing, lastFix, freshness } = progress;
  if (step === 'pending' || step === 'unconfirmed') {
    return <Notice tone="neutral" text={t(`booking.statusHelp.${step}`)} />;
  }
  if (step === 'confirmed') {
    return <Notice tone="neutral" text={t(isStopped ? 'trip.stopped' : 'trip.waitDeparture')} />;
  }
  if (!isSharing) {
    return <Notice tone="neutral" icon="lock-closed-outline" text={t('trip.ended')} />;
  }

  const time = lastFix && formatTime(lastFix.recorded_at, locale);
  return (
    <>
      <ArrivalCard {...progress} />
      {isPolled && (
        <T variant="caption" color="textMuted">
          {t('trip.refresh')}
        </T>
      )}
      {time && freshness === 'delayed' && (
        <Notice tone="warning" announce text={t('trip.delayed', { time })} />
      )}
      {time && freshness === 'lost' && <Notice tone="danger" text={t('trip.lost', { time })} />}
    </>
  );
}

function ArrivalCard({ arrival, distanceLeft, lastFix, freshness }: TripProgress) {
  const { t, locale } = useI18n();
  return (
    <Card>
      {arrival ? (
        <>
          <T variant="heading">
            {t('trip.arrival', {
              from: formatTime(arrival.from, locale),
              to: formatTime(arrival.to, locale),
            })}
          </T>
          <T variant="small" color="textMuted">
            {t('trip.arrivalNote')}
          </T>
        </>
      ) : (
        <T>{t('trip.noEta')}</T>
      )}
      {distanceLeft !== null && (
        <T>{t('trip.distanceLeft', { d: formatDistance(distanceLeft, locale) })}</T>
      )}
      <View style={styles.line}>
        <Icon
          name={freshness === 'live' ? 'radio-outline' : 'cloud-offline-outline'}
          size={18}
          color={freshness === 'live' ? 'accent' : 'textMuted'}
        />
        <T variant="small" color="textMuted" style={styles.text}>
          {lastFix
            ? t('trip.updated', { time: formatTime(lastFix.recorded_at, locale) })
            : t('trip.noFix')}
        </T>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  text: { flex: 1 },
});

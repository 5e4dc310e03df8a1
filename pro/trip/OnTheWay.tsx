import { StyleSheet, View } from 'react-native';

import type { TripState } from '@/core/api/records';
import { MINUTE_MS } from '@/core/domain/instants';
import { formatDistance } from '@/core/domain/salonPlaces';
import { spacing } from '@/core/domain/theme';
import { formatTime } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { sharingSupported } from '@/core/trip/positionSharing';
import { openSettingsPage } from '@/platform/settingsPage';
import { Button, Card, Icon, Notice, T, type ButtonProps } from '@/shell/ui';

import type { TripAction, TripActions } from './useTripActions';

export interface OnTheWayProps {
  trip: TripState;
  actions: TripActions;
}

export function OnTheWay({ trip, actions }: OnTheWayProps) {
  const { t } = useI18n();
  const { run, running, isShared } = actions;
  const button = (name: TripAction, look: ButtonProps) => (
    <Button
      {...look}
      loading={running === name}
      disabled={running !== null}
      onPress={() => run(name)}
    />
  );
  return (
    <>
      <SharingCard trip={trip} isShared={isShared} />
      <SharingTrouble {...actions} />
      <View style={styles.buttons}>
        {button('arrive', { title: t('tripPro.arrived'), icon: 'flag' })}
        {!isShared &&
          sharingSupported &&
          button('resume', { title: t('tripPro.resume'), variant: 'secondary' })}
        {button('stop', { title: t('tripPro.stop'), variant: 'danger' })}
      </View>
    </>
  );
}

function SharingCard({ trip, isShared }: { trip: TripState; isShared: boolean }) {
  const { t, locale } = useI18n();
  const { route } = trip;
  const last = trip.positions.at(-1);
  return (
    <Card>
      <View style={styles.line}>
        <Icon
          name={isShared ? 'radio-outline' : 'cloud-offline-outline'}
          color={isShared ? 'accent' : 'textMuted'}
        />
        <T variant="bodyStrong" style={styles.text}>
          {t(isShared ? 'tripPro.sharing' : 'trip.steps.en_route')}
        </T>
      </View>
      {isShared && (
        <T variant="small" color="textMuted">
          {t('tripPro.sharingNote')}
        </T>
      )}
      {last && <T>{t('tripPro.lastSent', { time: formatTime(last.recorded_at, locale) })}</T>}
      {route && (
        <T>
          {t('tripPro.eta', {
            min: Math.max(1, Math.round((route.duration_s * 1000) / MINUTE_MS)),
            d: formatDistance(route.distance_m, locale),
          })}
        </T>
      )}
    </Card>
  );
}

/** Why the client does not see the position, and what can be done about it. */
function SharingTrouble({ answer, isShared }: Pick<TripActions, 'answer' | 'isShared'>) {
  const { t } = useI18n();
  if (answer === 'denied') {
    return (
      <View style={styles.buttons}>
        <Notice tone="warning" text={t('tripPro.denied')} />
        <Button
          variant="secondary"
          title={t('tripPro.openSettings')}
          onPress={() => void openSettingsPage()}
        />
      </View>
    );
  }
  if (answer === 'unavailable' || !sharingSupported) {
    return <Notice tone="warning" text={t('tripPro.unavailable')} />;
  }
  return isShared ? null : <Notice tone="neutral" text={t('tripPro.notSharing')} />;
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  text: { flex: 1 },
  buttons: { gap: spacing.md },
});

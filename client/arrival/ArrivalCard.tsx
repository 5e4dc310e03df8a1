import { StyleSheet, View } from 'react-native';

import { arrivalIsActive } from '@/core/domain/arrivalIsActive';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Card, Icon, Notice, Spoken, T, useErrorMessage } from '@/shell/ui';

import type { useCancelArrival } from './arrivalActions';
import type { CurrentArrival } from './arrivalQueries';
import { aheadText, arrivalStatusText } from './arrivalStatus';

interface ArrivalCardProps {
  arrival: CurrentArrival;
  cancel: ReturnType<typeof useCancelArrival>;
  onCancel: () => void;
}

/** The client's place in the line, until somebody takes care of them. */
export function ArrivalCard({ arrival, cancel, onCancel }: ArrivalCardProps) {
  const { t } = useI18n();
  const errorMessage = useErrorMessage();
  const isTaken = arrival.status === 'taken';
  return (
    <>
      <Card>
        <View style={styles.head}>
          <Icon name={isTaken ? 'checkmark-circle' : 'time-outline'} size={26} color="accent" />
          <Spoken
            variant="heading"
            role="heading"
            text={t(isTaken ? 'arrival.taken' : 'arrival.waitingTitle')}
            style={styles.title}
          />
        </View>
        {!isTaken && (
          <>
            <T>{t('arrival.seated')}</T>
            <Spoken text={arrivalStatusText(t, arrival.status, arrival.memberName)} />
            <T variant="small" color="textMuted">
              {aheadText(t, arrival.ahead)}
            </T>
          </>
        )}
      </Card>
      {cancel.isError && <Notice tone="danger" text={errorMessage(cancel.error)} />}
      {arrivalIsActive(arrival.status) && (
        <Button
          variant="danger"
          title={t('arrival.cancel')}
          loading={cancel.isPending}
          onPress={onCancel}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  title: { flex: 1 },
});

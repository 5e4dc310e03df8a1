import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { formatDateTime } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Notice, useErrorMessage } from '@/shell/ui';

import type { MoveBookingTo } from './useMoveBooking';

interface MoveFooterProps {
  move: MoveBookingTo;
  asksProfessional: boolean;
}

export function MoveFooter({ move, asksProfessional }: MoveFooterProps) {
  const { t, locale } = useI18n();
  const errorMessage = useErrorMessage();
  const { start, error, isSending, send } = move;
  const date = start ? formatDateTime(start, locale) : '';
  return (
    <View style={styles.footer}>
      {error ? <Notice tone="danger" text={errorMessage(error)} /> : null}
      <Button
        icon="calendar-outline"
        title={
          start
            ? t(asksProfessional ? 'reschedule.confirmAsk' : 'reschedule.confirm', { date })
            : t('v4.pickTime')
        }
        disabled={!start}
        loading={isSending}
        onPress={() => start && send(start)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ footer: { gap: spacing.md } });

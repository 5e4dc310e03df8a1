import { View } from 'react-native';

import type { Booking, BookingExtra } from '@/core/api/records';
import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { spacing } from '@/core/domain/theme';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Card, T } from '@/shell/ui';

import { amountToPay } from './amountToPay';
import { ExtraProposal } from './ExtraProposal';

export interface BookingExtrasProps {
  booking: Booking;
  extras: readonly BookingExtra[];
}

/** The price supplement that awaits the client's answer, and those already settled. */
export function BookingExtras({ booking, extras }: BookingExtrasProps) {
  const proposed = extras.find(({ status }) => status === 'proposed');
  const settled = extras.filter(({ status }) => status !== 'proposed');
  return (
    <>
      {proposed && booking.status === 'in_progress' && (
        // Keyed: a refusal half confirmed must not fall on the next supplement.
        <ExtraProposal
          key={proposed.id}
          bookingId={booking.id}
          toPayCents={amountToPay(booking)}
          extra={proposed}
        />
      )}
      {settled.length > 0 && <SettledExtras extras={settled} />}
    </>
  );
}

function SettledExtras({ extras }: { extras: readonly BookingExtra[] }) {
  const { t, locale } = useI18n();
  const styles = useStyles();
  return (
    <Card>
      <T variant="small" color="textMuted">
        {t('extra.history')}
      </T>
      {extras.map(({ id, description, amount_cents, status }) => (
        <View key={id} style={styles.line}>
          <T style={styles.description}>{maskContacts(description)}</T>
          <T
            variant="small"
            color={status === 'accepted' ? 'text' : 'textMuted'}
            style={styles.outcome}
          >
            {`${formatMoney(amount_cents, locale)} · ${t(`extra.status.${status}`)}`}
          </T>
        </View>
      ))}
    </Card>
  );
}

const useStyles = makeStyles(() => ({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.md },
  description: { flex: 1 },
  outcome: { flexShrink: 0, maxWidth: '55%' },
}));

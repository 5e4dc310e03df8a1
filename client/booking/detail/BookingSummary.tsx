import { useRouter } from 'expo-router';
import { View } from 'react-native';

import type { Booking } from '@/core/api/records';
import { bookingPaymentPresentation } from '@/core/domain/bookingStatus';
import { textsFor } from '@/core/domain/featureTexts';
import { exactUnitPrice } from '@/core/domain/pricing';
import { spacing } from '@/core/domain/theme';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { forwardChevron } from '@/shell/ui/forwardChevron';
import { Avatar, Card, Divider, Icon, Pressable, Row, Section, T } from '@/shell/ui';

import { amountToPay, loyaltyReward } from './amountToPay';
import { useBookingDetail } from './BookingDetailContext';
import { rewardLabel } from './rewardLabel';

/** Who comes, and what it costs. */
export function BookingSummary() {
  const { t, locale } = useI18n();
  const { booking, status, professional } = useBookingDetail();
  const payment = bookingPaymentPresentation(booking, status);
  const money = (cents: number) => formatMoney(cents, locale);

  const listed = booking.listed_subtotal_cents ?? booking.subtotal_cents;
  const extras = booking.extras_cents ?? 0;
  const reward = loyaltyReward(booking);

  return (
    <Section title={t('booking.summary')}>
      <Card>
        {professional && (
          <>
            <ProfessionalRow />
            <Divider />
          </>
        )}
        {listed !== booking.subtotal_cents && (
          <Row label={t('priceOffer.listedShort')} value={money(listed)} />
        )}
        <Row
          label={t('booking.subtotal') + quantityNote(booking, money)}
          value={money(booking.subtotal_cents)}
        />
        {booking.travel_fee_cents !== 0 && (
          <Row label={t('booking.travelFee')} value={money(booking.travel_fee_cents)} />
        )}
        {booking.discount_cents > 0 && (
          <Row label={t('booking.discount')} value={`− ${money(booking.discount_cents)}`} />
        )}
        {extras !== 0 && <Row label={t('extra.history')} value={`+ ${money(extras)}`} />}
        {reward > 0 && <Row label={textsFor(rewardLabel, locale)} value={`− ${money(reward)}`} />}
        <Divider />
        <Row strong label={t(payment.label)} value={money(amountToPay(booking))} />
        <T variant="small" color="textMuted">
          {t(payment.notice)}
        </T>
      </Card>
      {booking.customer_notes ? (
        <Card>
          <T variant="small" color="textMuted">
            {t('booking.notes')}
          </T>
          <T>{booking.customer_notes}</T>
        </Card>
      ) : null}
    </Section>
  );
}

/** " (3 × 100 DH)"; without the price when the agreed amount is no multiple of it. */
function quantityNote(booking: Booking, money: (cents: number) => string): string {
  const { quantity } = booking;
  if (quantity <= 1) return '';
  const unitPrice = exactUnitPrice(booking);
  return unitPrice === null ? ` (× ${quantity})` : ` (${quantity} × ${money(unitPrice)})`;
}

function ProfessionalRow() {
  const { rtl } = useI18n();
  const router = useRouter();
  const styles = useStyles();
  const { booking, professional } = useBookingDetail();
  if (!professional) return null;
  const { display_name, avatar_path } = professional;
  const open = () =>
    router.push({ pathname: '/professional/[id]', params: { id: booking.professional_id } });
  return (
    <Pressable
      role="link"
      aria-label={display_name}
      onPress={open}
      style={({ pressed }) => [styles.professional, pressed && styles.pressed]}
    >
      <Avatar name={display_name} photo={avatar_path} size={44} />
      <View style={styles.name}>
        <T variant="bodyStrong">{display_name}</T>
      </View>
      <Icon name={forwardChevron(rtl)} size={17} color="textMuted" />
    </Pressable>
  );
}

const useStyles = makeStyles(() => ({
  professional: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  pressed: { opacity: 0.7 },
  name: { flex: 1 },
}));

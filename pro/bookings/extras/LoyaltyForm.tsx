import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api/backend';
import { spacing } from '@/core/domain/theme';
import { discountCents, loyaltyLine, loyaltyText } from '@/pro/kit';
import { Button, Chip, T } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { useBookingDetail } from '../detail/BookingDetailContext';
import { digitsOnly } from '../detail/digitsOnly';
import { Form, FormField } from '../detail/Form';

/** Below it, no whole dirham can be taken off and another left to pay. */
const LEAST_DISCOUNTED_CENTS = 200;

/** Gives the client the reward that they have earned. */
export function LoyaltyForm() {
  const { locale, money } = useProLang();
  const detail = useBookingDetail();
  const { booking, drafts, edit, busy, act, setLoyaltyNotice, setMoreOpen } = detail;
  const { id, total_cents: price, loyalty_reward } = booking;
  const texts = loyaltyText(locale);

  const mode = price < LEAST_DISCOUNTED_CENTS ? 'free' : drafts.loyaltyMode;
  const isDiscount = mode === 'discount';
  const discount = isDiscount ? discountCents(drafts.loyaltyAmount, price) : price;

  const apply = async () => {
    const give = () => api.pro.applyLoyaltyReward(id, mode, isDiscount ? discount : null);
    if (!(await act('loyalty', give))) return;
    edit({ loyaltyAmount: '' });
    setLoyaltyNotice(texts.applied);
    setMoreOpen(false);
  };

  return (
    <Form name="loyalty" label={texts.action} onToggle={() => setLoyaltyNotice(null)}>
      <T variant="small" color="textMuted">
        {texts.help(loyalty_reward)}
      </T>
      <View role="radiogroup" aria-label={texts.action} style={styles.chips}>
        <Chip
          radio
          label={texts.freeChoice}
          selected={!isDiscount}
          onPress={() => edit({ loyaltyMode: 'free' })}
        />
        {price >= LEAST_DISCOUNTED_CENTS && (
          <Chip
            radio
            label={texts.discountChoice}
            selected={isDiscount}
            onPress={() => edit({ loyaltyMode: 'discount' })}
          />
        )}
      </View>
      {isDiscount && (
        <FormField
          keyboardType="number-pad"
          maxLength={6}
          label={texts.amountLabel(money(price - 100))}
          value={drafts.loyaltyAmount}
          onChangeText={(text) => edit({ loyaltyAmount: digitsOnly(text) })}
          error={drafts.loyaltyAmount !== '' && discount === null ? texts.amountBad : undefined}
        />
      )}
      {discount !== null && (
        <T variant="bodyStrong">
          {loyaltyLine({ mode, initial: price, discount, paid: price - discount }, money, texts)}
        </T>
      )}
      <Button
        variant="danger"
        icon="gift-outline"
        title={texts.apply}
        disabled={discount === null}
        disabledReason
        loading={busy === 'loyalty'}
        onPress={() => void apply()}
      />
    </Form>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.md, marginVertical: spacing.sm },
});

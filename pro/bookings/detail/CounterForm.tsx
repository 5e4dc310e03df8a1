import { useSettings } from '@/market/settings/useSettings';
import { api } from '@/core/api/backend';
import { priceOfferBounds } from '@/core/domain/pricing';
import { Button } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { useBookingDetail } from './BookingDetailContext';
import { digitsOnly } from './digitsOnly';
import { Form, FormField } from './Form';

/** In centimes of whole dirhams. */
interface CounterOffer {
  listed: number;
  min: number;
  max: number;
}

/** Between what another price can be proposed; null when none can. */
export function useCounterOffer(): CounterOffer | null {
  const { data: settings } = useSettings();
  const { booking, status, rules, isVisit } = useBookingDetail();
  const takesOffers = settings?.price_offer_floor_pct != null && !isVisit;
  const isOpen = status === 'pending' && booking.counter_subtotal_cents == null;
  if (!takesOffers || !isOpen || booking.discount_cents) return null;
  const listed = booking.listed_subtotal_cents ?? booking.subtotal_cents;
  const { price_offer_floor_pct, price_offer_ceiling_pct } = rules;
  return { listed, ...priceOfferBounds(listed, price_offer_floor_pct, price_offer_ceiling_pct) };
}

export function CounterForm({ listed, min, max }: CounterOffer) {
  const { tx, money } = useProLang();
  const { booking, drafts, edit, busy, act } = useBookingDetail();
  const offer = Number(drafts.counter) * 100;
  // A listed price may hold centimes, which a proposal cannot.
  const suggested = Math.min(max, Math.max(min, Math.round(listed / 100) * 100)) / 100;
  return (
    <Form
      outline
      name="counter"
      label={tx.counter}
      onToggle={() => edit({ counter: String(suggested) })}
    >
      <FormField
        keyboardType="number-pad"
        maxLength={6}
        label={tx.counterLabel(money(min), money(max))}
        value={drafts.counter}
        onChangeText={(text) => edit({ counter: digitsOnly(text) })}
      />
      <Button
        title={tx.sendCounter}
        disabled={drafts.counter === '' || offer < min || offer > max}
        disabledReason
        loading={busy === 'counter'}
        onPress={() => void act('counter', () => api.pro.counterPrice(booking.id, offer))}
      />
    </Form>
  );
}

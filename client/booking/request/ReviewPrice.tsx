/*
 * Places the quote's rows in a card and, when `price.ownPrice` exists, adds the stepper for the
 * client's own price under the total. The quote's subtotal is handed to that stepper as the listed
 * price, so proposals start from the amount shown in the first row.
 */
import type { Quote } from '@/core/api/records';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { quantityText } from '@/core/i18n/localizedContent';
import { Card, Divider } from '@/shell/ui';

import { IconLine } from './IconLine';
import { OwnPrice } from './OwnPrice';
import { QuoteLines } from './QuoteLines';
import type { BookingRequest } from './useBookingRequest';
import { useHasObservedPrices } from './useHasObservedPrices';

export type ReviewPriceProps = Pick<BookingRequest, 'work' | 'place' | 'price' | 'change'>;

/** The price in detail, and the client's own if they propose one. */
export function ReviewPrice({ work, place, price, change }: ReviewPriceProps) {
  const { t, locale } = useI18n();
  const { service, quantity, offer } = work;
  const { ownPrice } = price;
  // Either place may be missing, so both are read optionally. The result only changes the wording
  // of the average.
  const hasObservedPrices = useHasObservedPrices(offer.salon?.city, place.address?.zone_id);

  // The calculation is spelled out only for several units with a known unit: 3 at 2000 cents reads
  // as the subtotal followed by 3 units × the price of one.
  const label = ({ quantity: count, unit_label, unit_price_cents }: Quote) => {
    if (count <= 1 || !unit_label) return t('booking.subtotal');
    const amount = quantityText(unit_label, count, locale);
    return `${t('booking.subtotal')} (${amount} × ${formatMoney(unit_price_cents, locale)})`;
  };
  // Multiplied by the quantity to be comparable with the subtotal: 2000 for one becomes 6000 for
  // 3. Without a reference price the line is omitted.
  const average = service.reference_price_cents
    ? t(hasObservedPrices ? 'priceOffer.average' : 'priceOffer.averageIndicative', {
        price: formatMoney(service.reference_price_cents * quantity, locale),
      })
    : null;

  return (
    <Card>
      <QuoteLines price={price} label={label}>
        {({ subtotal_cents }) => (
          <>
            {ownPrice && (
              <>
                {average && <IconLine icon="stats-chart-outline" text={average} />}
                <OwnPrice offer={ownPrice} listedCents={subtotal_cents} change={change} />
              </>
            )}
            <Divider />
            <IconLine icon="cash-outline" text={t('v4.cashToPro')} />
          </>
        )}
      </QuoteLines>
    </Card>
  );
}

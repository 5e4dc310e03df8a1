/*
 * Turns the state of a price reading into rows ending in a total, which comes from `totalOf`
 * rather than from adding up the rows. The caller words the first row and can add content below
 * the total, both from the same quote.
 */
import type { ReactNode } from 'react';

import type { Quote } from '@/core/api/records';
import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { ErrorState, Loading, Notice, Row } from '@/shell/ui';

import { totalOf } from './priceOffer';
import type { RequestPrice } from './useRequestPrice';

export interface QuoteLinesProps {
  price: RequestPrice;
  /** Of the service's own line. */
  label: (quote: Quote) => string;
  /** Below the total. */
  children?: (quote: Quote) => ReactNode;
}

/** What the request will cost, line by line; or why that is not known. */
export function QuoteLines({ price, label, children }: QuoteLinesProps) {
  const { t, locale } = useI18n();
  const { quote, isReading, error, readAgain, ownPrice } = price;
  // A quote that is present wins over `isReading` and `error`, so known prices stay visible during
  // a new reading. Without one, reading is tested before the error, so a retry shows progress
  // instead of the previous failure.
  if (!quote) {
    if (isReading) return <Loading />;
    return error ? (
      <ErrorState error={error} onRetry={readAgain} />
    ) : (
      <Notice tone="warning" text={t('booking.quoteRequired')} />
    );
  }

  // Discounts arrive as positive amounts, and the minus sign is added in the text.
  const money = (cents: number) => formatMoney(cents, locale);
  return (
    <>
      <Row label={label(quote)} value={money(quote.subtotal_cents)} />
      {quote.location_mode !== 'salon' && quote.travel_fee_cents > 0 && (
        <Row label={t('booking.travelFee')} value={money(quote.travel_fee_cents)} />
      )}
      {quote.discount_cents > 0 && (
        <Row label={t('booking.discount')} value={`− ${money(quote.discount_cents)}`} />
      )}
      {ownPrice?.sentCents && (
        <>
          <Row label={t('priceOffer.listedShort')} value={money(quote.subtotal_cents)} />
          <Row label={t('priceOffer.offered')} value={money(ownPrice.sentCents)} />
        </>
      )}
      <Row strong label={t('booking.total')} value={money(totalOf(quote, ownPrice))} />
      {children?.(quote)}
    </>
  );
}

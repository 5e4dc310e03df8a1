import type { ProBookingView } from '@/core/api/records';
import { brand } from '@/core/domain/brand';
import type { Translator } from '@/core/i18n/translate';
import { bookingLoyalty, loyaltyText, type ProContext } from '@/pro/kit';
import { layoutText } from '@/pro/texts';
import { ltr } from '@/shell/theme';

type ReceiptRow = readonly [label: string, value: string];

export interface Receipt {
  title: string;
  /** Who, when and what. */
  facts: ReceiptRow[];
  /** They add up to the total; a price before a reward stands between for comparison. */
  amounts: ReceiptRow[];
  total: ReceiptRow;
  /** The same as a message. */
  text: string;
}

export interface ReceiptNames {
  professional: string;
  service: string;
}

/** What a client gets as proof of payment. */
export function receiptOf(
  booking: ProBookingView,
  paidCents: number,
  names: ReceiptNames,
  { tx, locale, money, dateTime }: Pick<ProContext, 'tx' | 'locale' | 'money' | 'dateTime'>,
  t: Translator,
): Receipt {
  const texts = tx.earnings;
  const loyalty = loyaltyText(locale);
  const reward = bookingLoyalty(booking);
  const quantity = booking.quantity > 1 ? ` × ${booking.quantity}` : '';

  const facts: ReceiptRow[] = [
    [texts.from, names.professional],
    [texts.to, booking.customer_first_name],
    [texts.date, ltr(dateTime(booking.scheduled_start))],
    [texts.service, names.service + quantity],
  ];

  const amounts: ReceiptRow[] = [[layoutText(locale).receiptPrice, money(booking.subtotal_cents)]];
  const add = (label: string, cents: number) => {
    if (cents !== 0) amounts.push([label, money(cents)]);
  };
  add(texts.travel, booking.travel_fee_cents);
  add(texts.discount, -booking.discount_cents);
  // Work that was agreed on during the job.
  add(t('extra.history'), booking.extras_cents ?? 0);
  if (reward) {
    amounts.push(
      [loyalty.initial, money(booking.total_cents)],
      [
        loyalty.reward(reward.mode === 'free' ? loyalty.free : loyalty.reduced),
        money(-reward.discount),
      ],
    );
  }

  const title = texts.receiptTitle(booking.reference);
  const total: ReceiptRow = [reward ? loyalty.collected : texts.total, money(paidCents)];
  const lines = [...facts, ...amounts, total].map((row) => row.join(' : '));
  const text = [
    `${brand.name} — ${title}`,
    ...lines,
    '',
    texts.receiptMethod,
    texts.receiptNote,
  ].join('\n');
  return { title, facts, amounts, total, text };
}

export interface OfferReaderLabel {
  name: string;
  price: string;
  priceNote: string;
  meta: string;
}

export const offerReaderLabel = ({ name, price, priceNote, meta }: OfferReaderLabel): string =>
  [name, `${price} ${priceNote}`.trim(), meta].filter(Boolean).join(', ');

import type { LowestPrice } from './PriceFact';

interface PricedRead {
  isPending: boolean;
  data: readonly { price_cents: number }[] | undefined;
}

export function lowestPrice({ isPending, data }: PricedRead): LowestPrice | 'unknown' {
  if (isPending) return 'loading';
  if (!data) return 'unknown';
  return data.length > 0 ? Math.min(...data.map(({ price_cents }) => price_cents)) : null;
}

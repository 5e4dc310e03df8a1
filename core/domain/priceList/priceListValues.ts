import { asciiDigits, asciiNumbers } from '@/core/domain/digits';
import { DIRHAM, HOURLY_ANYWHERE } from '@/core/domain/priceList/priceListPatterns';

const MAX_PRICE_CENTS = 10_000_000;
const MAX_DURATION_MIN = 1440;

/** "à partir de 200 dh" is a price too. The longer words come before those that begin them. */
const FROM = /^(?:(?:starting\s+at|[aà]\s+partir\s+de|desde|des|dès|from|ابتداءً?\s+من|من)\s*)/u;
const HOURLY = new RegExp(HOURLY_ANYWHERE, 'iu');
const EVERY_HOURLY = new RegExp(HOURLY_ANYWHERE, 'giu');
const RANGE = /\d\s*[-–à]\s*\d/;
const FOREIGN_CURRENCY = /[€$£]|\beur\b|euro|usd|gbp/;
const EVERY_DIRHAM = new RegExp(DIRHAM, 'giu');
const AMOUNT = /^(?:\d+|\d{1,3}(?:[.,]\d{3})+)(?:[.,]\d{1,2})?$/;

/** Null for whatever is not one price in dirhams, so that no wrong one is ever offered. */
export function parsePriceCents(
  text: string,
  { allowHourly = false }: { allowHourly?: boolean } = {},
): number | null {
  let price = asciiNumbers(text).toLowerCase().trim().replace(FROM, '');
  if (allowHourly) price = price.replace(EVERY_HOURLY, ' ').replace(/\s+/g, ' ').trim();
  if (HOURLY.test(price) || RANGE.test(price) || FOREIGN_CURRENCY.test(price)) return null;

  // The mark leaves a gap: "12dh50" must not become 1250.
  const amount = price.replace(/\s/g, '').replace(EVERY_DIRHAM, ' ').trim();
  if (!AMOUNT.test(amount)) return null;
  const decimals = /[.,](\d{1,2})$/.exec(amount);
  const dirhams = Number(amount.slice(0, decimals?.index).replace(/[.,]/g, ''));
  const cents = dirhams * 100 + Number((decimals?.[1] ?? '').padEnd(2, '0'));
  return cents >= 1 && cents <= MAX_PRICE_CENTS ? cents : null;
}

const CLOCK = /^(\d{1,2}):(\d{2})(?::\d{2})?$/;
const HOURS_AND_MINUTES =
  /^(?:(\d{1,2})(?:hours?|heures?|hrs?|h|ساعة|ساعات))?(?:(\d{1,3})(?:minutes?|mins?|mn|m|دقيقة|دقائق|د)?)?$/;

export function parseDurationMin(text: string): number | null {
  const duration = asciiDigits(text).toLowerCase().replace(/\s/g, '');
  const clock = CLOCK.exec(duration);
  const found = clock ?? HOURS_AND_MINUTES.exec(duration);
  if (!found) return null;
  const minutes = Number(found[1] ?? 0) * 60 + Number(found[2] ?? 0);
  return minutes >= 1 && (clock || minutes <= MAX_DURATION_MIN) ? minutes : null;
}

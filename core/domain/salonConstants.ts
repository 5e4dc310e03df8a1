import { UUID_FORM } from '@/core/domain/ids';

/** A salon client's colour, by the key that the client's record holds. */
export const CLIENT_COLORS = {
  plum: '#853957',
  blue: '#3568b8',
  green: '#268064',
  amber: '#a06b13',
  rose: '#b84a75',
  slate: '#657083',
} as const;

/** The delays, in days, after which a salon may write to an absent client. */
export const ABSENCE_DAYS = [15, 21, 30, 45] as const;

export const CARD_CODE = /^[0-9a-f]{24}$/;
/** The token in a salon's arrival link, and in its wallet link. */
export const ARRIVAL_TOKEN = CARD_CODE;
/** A salon's name in its links. */
export const SALON_SLUG = /^[A-Za-z0-9-]{1,80}$/;
export const DEVICE_ID = new RegExp(`^(?:[0-9a-f]{32}|${UUID_FORM})$`, 'i');

export const clientInitials = (name: string): string =>
  name
    .trim()
    .split(/\s+/)
    .slice(0, 2)
    .map((word) => Array.from(word)[0] ?? '')
    .join('')
    .toUpperCase();

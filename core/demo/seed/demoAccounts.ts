import { demoId } from '@/core/domain/ids';

/** The seeded accounts that other code names. */
export const DEMO_IDS = {
  customer: demoId('user:customer'),
  professional: demoId('pro:0'),
  salon: demoId('salon:0'),
  admin: demoId('user:admin'),
  moderator: demoId('user:moderator'),
  draft: demoId('draft:0'),
  homePro: demoId('pro:1'),
} as const;

/** The part of an e-mail address that chooses the account when signing in to the demo. */
const accounts: Readonly<Record<string, string>> = {
  ...Object.fromEntries([0, 1, 2, 3, 4, 5, 6].map((i) => [`pro${i}`, demoId(`pro:${i}`)])),
  ...Object.fromEntries([0, 1, 2].map((i) => [`salon${i}`, demoId(`salon:${i}`)])),
  brouillon: DEMO_IDS.draft,
};

/**
 * The account that the demo signs in for what was typed: "pro0" to "pro6", "salon0" to "salon2"
 * and "brouillon", with or without an address behind; anything else is the demo customer.
 */
export function demoAccountId(identifier: string): string {
  const name = (identifier.trim().toLowerCase().split('@')[0] ?? '').trim();
  return Object.hasOwn(accounts, name) ? (accounts[name] as string) : DEMO_IDS.customer;
}

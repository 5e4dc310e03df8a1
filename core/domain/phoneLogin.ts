import { canonicalPhoneDigits } from '@/core/domain/phone';
import { settings } from '@/core/domain/settings';

/** Accounts opened with a phone number sign in with an address made of its digits and this domain. */
export const PHONE_LOGIN_DOMAIN: string = settings.phoneLoginDomain;

const technicalEndings = [PHONE_LOGIN_DOMAIN, settings.phoneLoginDomainOld].map(
  (domain) => `@${domain.toLowerCase()}`,
);

export function phoneLoginEmail(phone: string): string {
  return `${canonicalPhoneDigits(phone)}@${PHONE_LOGIN_DOMAIN}`;
}

export function isPhoneLoginEmail(email: string | null | undefined): boolean {
  const [digits = '', domain, ...rest] = (email ?? '').split('@');
  return (
    rest.length === 0 &&
    /^[0-9]{8,15}$/.test(digits) &&
    domain?.toLowerCase() === PHONE_LOGIN_DOMAIN.toLowerCase()
  );
}

/** An address that no mail can reach, whatever stands before the "@". */
export function isTechnicalEmail(email: string | null | undefined): boolean {
  const address = (email ?? '').trim().toLowerCase();
  return technicalEndings.some((ending) => address.endsWith(ending));
}

/** The account's e-mail as screens may show it: a phone account has none. */
export function displayEmail(email: string | null | undefined): string | null {
  const address = (email ?? '').trim();
  return address && !isTechnicalEmail(address) ? address : null;
}

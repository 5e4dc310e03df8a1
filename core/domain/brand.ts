import { settings } from '@/core/domain/settings';
import type { Locale } from '@/core/domain/types';

const supportedLocales: readonly Locale[] = ['fr', 'ar', 'en', 'es'];
const defaultLocale: Locale = 'fr';

/** Where and for whom this deployment runs. */
export const brand = {
  name: 'Kavo',
  /** True on a record that is not yet filled in for a real deployment. */
  isPlaceholder: false,
  tagline: 'Services à domicile à Marrakech',
  city: 'Marrakech',
  country: 'MA',
  currency: 'MAD',
  currencyLabel: 'DH',
  /** Every day, time and deadline is reckoned here, whatever zone the phone is set to. */
  timezone: 'Africa/Casablanca',
  defaultLocale,
  supportedLocales,
  legalEntity: '[Raison sociale à renseigner]',
  appScheme: 'kavo',
  iosBundleIdentifier: settings.storeId,
  androidPackage: settings.storeId,
  websiteUrl: settings.siteUrl,
  termsUrl: `${settings.siteUrl}/conditions`,
  privacyUrl: `${settings.siteUrl}/confidentialite`,
} as const;

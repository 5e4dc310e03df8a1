import { brand } from '@/core/domain/brand';

/** Where the links of our mails lead: the page that asked for them, or the web site. */
export const clientUrl = (pageOrigin: string | null, fallback?: string): string =>
  pageOrigin || fallback || brand.websiteUrl;

export const resetRedirect = (pageOrigin: string | null, fallback?: string): string =>
  // The web site names its page in French; the app's own page is the route.
  pageOrigin ? `${pageOrigin}/reset-password` : `${clientUrl(null, fallback)}/mot-de-passe`;

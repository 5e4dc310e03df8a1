/** A name as it stands in an address; empty when it has no Latin letter or digit. */
export const slugify = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

/** The path, on the public web site, at which a professional can be booked. */
export const bookingLinkPath = (slug: string): string => `/r/${slug}`;

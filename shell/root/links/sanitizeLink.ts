import { pathOfLink } from './pathOfLink';
import { sanitizeCallLink } from './sanitizeCallLink';

/** What the router may read of a link, which anyone can have written. */
export const sanitizeLink = (link: string): string =>
  withoutBuiltIns(sanitizeCallLink(pathOfLink(link)));

/**
 * The router keeps parameters in a plain object and breaks on one that hides a method of every
 * object: "?toString=2" showed an empty page.
 */
function withoutBuiltIns(link: string): string {
  const [, address = '', query, fragment = ''] = /^([^?#]*)(?:\?([^#]*))?(.*)$/s.exec(link) ?? [];
  if (query === undefined) return link;
  const kept = query.split('&').filter((pair) => !isBuiltIn(pair));
  return address + (kept.length > 0 ? `?${kept.join('&')}` : '') + fragment;
}

const isBuiltIn = (pair: string) =>
  [...new URLSearchParams(pair).keys()].some((name) => name in Object.prototype);

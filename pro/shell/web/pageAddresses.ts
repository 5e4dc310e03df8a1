import { idOrNull } from '@/core/domain/ids';
import { settings } from '@/core/domain/settings';

const originOf = (address: string): string | null =>
  /^(https?:\/\/[^/?#@\\]+)(?:[/?#]|$)/i.exec(address)?.[1]?.toLowerCase() ?? null;

const proOrigin = originOf(settings.proSiteUrl);
const ownOrigins = new Set([
  proOrigin,
  `https://${settings.siteHost.toLowerCase()}`,
  `https://pro.${settings.siteHost.toLowerCase()}`,
]);

/** Pages may hold frames of other sites, which could talk to us too. */
export const isProPage = (address: string): boolean =>
  proOrigin !== null && originOf(address) === proOrigin;

export type PageRequest =
  | { kind: 'load' }
  /** A call has a screen of the app. */
  | { kind: 'call'; id: string; go: boolean }
  /** For the device's own browser, mail, phone or maps. */
  | { kind: 'outside' };

/** What becomes of an address that a page wants to load. */
export function pageRequest(address: string, isTopFrame: boolean): PageRequest {
  if (!isTopFrame) return { kind: 'load' };
  const isOwn = ownOrigins.has(originOf(address));
  const [, name, query = ''] =
    /^https?:\/\/[^/?#]+\/appel\/([^/?#]+)(?:\?([^#]*))?/i.exec(address) ?? [];
  const id = idOrNull(name);
  if (isOwn && id) {
    return { kind: 'call', id, go: new URLSearchParams(query).get('go') === '1' };
  }
  return { kind: isOwn || /^(about|blob|data):/i.test(address) ? 'load' : 'outside' };
}

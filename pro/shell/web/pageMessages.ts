/** What the web pages of the space say to the app, as JSON texts. */
export type PageMessage =
  | { type: 'switch-space' | 'edge-to-edge' | 'leave-pending' | 'open-settings' | 'want-push' }
  | { type: 'leave-answer'; ok: boolean }
  | { type: 'pro-tabs'; path: string | null; tabs: readonly PageTab[] | null }
  | { type: 'open-trip'; id: string };

export interface PageTab {
  href: string;
  /** How much waits there. */
  badge: number;
}

/** What the app says to them. */
export type ShellMessage =
  | { type: 'navigate'; href: string }
  | { type: 'tabs-ack' | 'leave-request' | 'push-denied' }
  | { type: 'push-token'; token: string; platform: 'android' };

type Fields = Readonly<Record<string, unknown>>;

/** Null for what is no message, of an unknown type, or lacks what it needs. */
export function readPageMessage(text: string): PageMessage | null {
  const message = parsed(text);
  if (typeof message !== 'object' || message === null) return null;
  const { type, ok, path, tabs, id } = message as Fields;
  switch (type) {
    case 'switch-space':
    case 'edge-to-edge':
    case 'leave-pending':
    case 'open-settings':
    case 'want-push':
      return { type };
    case 'leave-answer':
      return { type, ok: ok !== false };
    case 'pro-tabs':
      return {
        type,
        path: typeof path === 'string' ? path : null,
        tabs: Array.isArray(tabs) ? tabs.map(readTab) : null,
      };
    case 'open-trip':
      return typeof id === 'string' ? { type, id } : null;
    default:
      return null;
  }
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

function readTab(tab: unknown): PageTab {
  const { href, badge } = (tab ?? {}) as Fields;
  return {
    href: typeof href === 'string' ? href : '',
    badge: typeof badge === 'number' ? badge : 0,
  };
}

/** Where the professionals' space is, and how it moves. Paths begin with "/pro", as on the web. */

type ProQuery = Readonly<Record<string, string | undefined>>;

export interface ProPlace {
  path: string;
  /** Of the last navigation. */
  query: ProQuery;
  /** Where "back" leads, the last first to go to. */
  history: readonly string[];
  /** The last navigation, a new object each time; a web page also moves by itself. */
  asked?: { href: string };
}

export const HOME_PATH = '/pro';
export const ACCOUNT_PATH = '/pro/plus';
export const MESSAGES_PATH = '/pro/messages';

const TAB_ROOTS: readonly string[] = [
  HOME_PATH,
  '/pro/agenda',
  '/pro/demandes',
  MESSAGES_PATH,
  ACCOUNT_PATH,
];
const CANDIDATE_ROOTS: readonly string[] = [
  HOME_PATH,
  '/pro/inscription',
  '/pro/nouveau-mot-de-passe',
];
const ACCOUNT_AREA =
  /^\/pro\/(plus|profil|prestations|disponibilites|clientes|fidelisation|design-carte|equipe|avis|caisse|revenus|statistiques|journal|assistant)(\/|$)/;

const LONGEST_HISTORY = 20;

export const isTabRoot = (path: string): boolean => TAB_ROOTS.includes(path);
export const isCandidateRoot = (path: string): boolean => CANDIDATE_ROOTS.includes(path);
/** Where the account tab is lit. */
export const isInAccountArea = (path: string): boolean => ACCOUNT_AREA.test(path);

/** `page` comes from outside, and only a plain path counts. */
export const firstPath = (page: string | undefined, tab: string | undefined): string =>
  page !== undefined && /^\/pro(\/[a-z-]+)*$/.test(page)
    ? page
    : tab === 'compte'
      ? ACCOUNT_PATH
      : HOME_PATH;

export const pathOf = (href: string): string => href.replace(/[?#].*$/s, '');

export function goTo({ path, history }: ProPlace, href: string): ProPlace {
  const next = pathOf(href);
  const [, search = ''] = /^[^?#]*\?([^#]*)/.exec(href) ?? [];
  const query = Object.fromEntries(new URLSearchParams(search));
  const asked = { href };
  if (next === path) return { path, query, history, asked };
  return {
    path: next,
    query,
    asked,
    history: isTabRoot(next) ? [] : [...history, path].slice(-LONGEST_HISTORY),
  };
}

/** A candidate has no account page yet: everything hangs from the application. */
export function goBack({ path, history }: ProPlace, approved = true): ProPlace {
  const above = approved && isInAccountArea(path) ? ACCOUNT_PATH : HOME_PATH;
  const target = history.at(-1) ?? above;
  return {
    path: target,
    query: {},
    history: isTabRoot(target) ? [] : history.slice(0, -1),
    asked: { href: target },
  };
}

/** After its own screen has failed, a path asks for its web page. */
export const wantsWebPage = ({ path, query, asked }: ProPlace): boolean =>
  query.web === '1' && asked !== undefined && pathOf(asked.href) === path;

export const isConversationPage = (path: string): boolean => /^\/pro\/messages\/[^/]+/.test(path);

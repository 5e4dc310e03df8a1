import { topBack, type TopBack, type TopBackState } from './backRules';
import { proNativeScreen } from './nativeScreens';
import { goInShell, leaveProThen, openNativeLink, setShellGo } from './proHub';
import { firstPath, goBack, goTo, type ProPlace } from './proPaths';
import { isTabSelected } from './ProTabBar';

const mockPush = jest.fn();
jest.mock('expo-router', () => ({ router: { push: (to: unknown) => mockPush(to) } }));

it.each([
  ['/pro/agenda', undefined, '/pro/agenda'],
  ['/pro/agenda', 'compte', '/pro/agenda'],
  ['/pro/agenda/', undefined, '/pro'],
  ['/pro/Agenda', 'compte', '/pro/plus'],
  ['/pro/agenda?ajout=1', undefined, '/pro'],
  ['https://elsewhere.example/pro', undefined, '/pro'],
  [undefined, undefined, '/pro'],
])('opened with page %s and tab %s, it starts on %s', (page, tab, path) => {
  expect(firstPath(page, tab)).toBe(path);
});

const at = (path: string, ...history: string[]): ProPlace => ({ path, query: {}, history });

it('keeps the way back, which a tab forgets', () => {
  const revenue = goTo(at('/pro/plus'), '/pro/revenus?mois=5&mois=6#jour');
  expect(revenue).toMatchObject({
    path: '/pro/revenus',
    query: { mois: '6' },
    history: ['/pro/plus'],
  });
  expect(goTo(revenue, '/pro/revenus')).toMatchObject({ history: ['/pro/plus'], query: {} });
  expect(goTo(revenue, '/pro/agenda?ajout=1')).toMatchObject({
    history: [],
    query: { ajout: '1' },
  });
  const far = Array.from({ length: 30 }, (_, n) => (n % 2 ? '/pro/avis' : '/pro/caisse'));
  expect(far.reduce(goTo, at('/pro')).history).toHaveLength(20);
});

it.each([
  [at('/pro/avis', '/pro/plus', '/pro/caisse'), at('/pro/caisse', '/pro/plus')],
  [at('/pro/caisse', '/pro/plus'), at('/pro/plus')],
  // Opened from outside, with nothing to go back to.
  [at('/pro/caisse'), at('/pro/plus')],
  [at('/pro/elsewhere'), at('/pro')],
])('goes back from %j to %j', (from, to) => expect(goBack(from)).toMatchObject(to));

it('leads a candidate back to the application', () =>
  expect(goBack(at('/pro/profil'), false)).toMatchObject(at('/pro')));

const nothing: TopBackState = {
  gate: false,
  candidateSub: false,
  subPage: false,
  candidateHome: false,
  offline: false,
  ready: false,
  canGoBack: false,
};
it.each<[TopBack, Partial<TopBackState>]>([
  ['switchToClient', { gate: true, ready: true }],
  ['none', { ready: true }],
  ['none', { ready: true, candidateSub: true }],
  ['subPage', { ready: true, subPage: true }],
  ['toCandidateHome', { candidateSub: true, subPage: true }],
  ['switchToClient', { candidateHome: true, ready: true }],
  ['leaveToClient', { offline: true, ready: true, canGoBack: true }],
  ['webBack', { canGoBack: true }],
  ['leaveToClient', {}],
])('the top back button does "%s" for %j', (expected, state) => {
  expect(topBack({ ...nothing, ...state })).toBe(expected);
});

it.each([
  ['/pro', '/pro'],
  ['/pro/agenda', '/pro/agenda'],
  ['/pro/caisse', '/pro/plus'],
  ['/pro/design-carte', '/pro/plus'],
  ['/pro/messages', undefined],
])('on %s the tab %s is lit', (path, lit) => {
  const tabs = ['/pro', '/pro/agenda', '/pro/demandes', '/pro/plus'];
  expect(tabs.filter((tab) => isTabSelected(tab, path))).toEqual(lit ? [lit] : []);
});

const id = '92d9db50-37ca-4473-894b-41ca8d0eb4f5';
it.each([
  [`/pro/messages/${id}?de=push`, '/pro-espace/chat/[id]'],
  [`/pro/messages/${id}abc`, null],
  [`/pro/demandes?vue=a-venir#rdv-${id}`, '/pro-espace/booking/[id]'],
  [`/pro/demandes#rdv-${id}/`, null],
  ['/pro/messages', null],
])('%s opens %s', (href, pathname) => {
  mockPush.mockClear();
  expect(openNativeLink(href)).toBe(pathname !== null);
  expect(mockPush.mock.calls).toEqual(pathname ? [[{ pathname, params: { id } }]] : []);
});

it('finds a screen by its exact path, and few of them for candidates', () => {
  expect(proNativeScreen('/pro/agenda')).toBeDefined();
  expect(proNativeScreen('/pro/agenda/')).toBeUndefined();
  expect(proNativeScreen('constructor')).toBeUndefined();
  expect(proNativeScreen('/pro/agenda', false)).toBeUndefined();
  expect(proNativeScreen('/pro/profil', false)).toBeDefined();
});

it('is reached from outside only while it is shown', () => {
  expect(goInShell('/pro/agenda')).toBe(false);
  const then = jest.fn();
  expect(leaveProThen(then)).toBe(false);
  expect(then).not.toHaveBeenCalled();
  const go = jest.fn();
  setShellGo(go);
  expect(goInShell('/pro/agenda')).toBe(true);
  expect(go).toHaveBeenCalledWith('/pro/agenda');
  setShellGo(null);
});

/*
 * Runs the real provider against a pretend phone: storage, layout direction, reload and device
 * language are mocked, and the mocks share `mockStored` and `mockPhone`. Each test sets that
 * state, starts the app through `startApp`, presses a language and checks what was shown, stored,
 * fetched again or reloaded. The state is reset before each test but lasts within one, so a second
 * start can play the app after a reload.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';

import { side, textStart } from './direction';
import { I18nProvider, useI18n } from './I18nProvider';

/**
 * Jest lifts `jest.mock` above the imports and lets a factory name outside variables only when
 * they begin with `mock`. The factories read these two inside functions, which run after both are
 * set.
 */
const mockStored = new Map<string, string>();
const mockPhone = { isRightToLeft: false, canTurn: true, reloads: 0, language: 'de' };

jest.mock('@/platform/plainStorage', () => ({
  plainStorage: {
    getItem: async (key: string) => mockStored.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockStored.set(key, value),
    removeItem: async (key: string) => void mockStored.delete(key),
  },
}));
jest.mock('@/platform/layoutDirection', () => ({
  layoutDirection: {
    isRightToLeft: () => mockPhone.isRightToLeft,
    mirrorsSides: () => mockPhone.isRightToLeft,
    // Changes nothing and only reports whether a reload is needed; the layout turns in the mocked
    // `reloadApp`.
    setRightToLeft: (wanted: boolean) => ({ needsReload: wanted !== mockPhone.isRightToLeft }),
    subscribe: () => () => {},
  },
}));
jest.mock('@/platform/reloadApp', () => ({
  reloadApp: async () => {
    mockPhone.reloads += 1;
    if (mockPhone.canTurn) mockPhone.isRightToLeft = !mockPhone.isRightToLeft;
  },
}));
jest.mock('expo-localization', () => ({
  getLocales: () => [{ languageCode: mockPhone.language }],
}));

function Screen() {
  const { locale, setLocale } = useI18n();
  return (
    <>
      <Text>{locale}</Text>
      {(['ar', 'es'] as const).map((next) => (
        <Text key={next} onPress={() => void setLocale(next)}>{`choose ${next}`}</Text>
      ))}
    </>
  );
}

/**
 * The spy counts refetches, and `told` records both the language callback and its cleanup, so
 * their order can be checked.
 */
async function startApp() {
  const queryClient = new QueryClient();
  const refetches = jest.spyOn(queryClient, 'invalidateQueries');
  const told: string[] = [];
  const app = await render(
    <QueryClientProvider client={queryClient}>
      <I18nProvider
        onLocaleChange={(locale) => {
          told.push(locale);
          return () => told.push(`no longer ${locale}`);
        }}
      >
        <Screen />
      </I18nProvider>
    </QueryClientProvider>,
  );
  return { app, refetches, told };
}

beforeEach(() => {
  mockStored.clear();
  Object.assign(mockPhone, { isRightToLeft: false, canTurn: true, reloads: 0, language: 'de' });
});

// Device language, saved language, expected start. A saved 'de' has no dictionary and yields to
// the device's 'es'; with 'de' on the device and nothing saved, French remains.
it.each([
  ['de', undefined, 'fr'],
  ['es', undefined, 'es'],
  ['es', 'en', 'en'],
  ['es', 'de', 'es'],
])('on a device in "%s" with "%s" saved, starts in %s', async (language, saved, expected) => {
  mockPhone.language = language;
  if (saved) mockStored.set('app.locale', saved);
  const { refetches } = await startApp();
  expect(await screen.findByText(expected)).toBeOnTheScreen();
  // The first language is no change, so nothing is fetched twice at start.
  expect(refetches).not.toHaveBeenCalled();
});

it('fetches data again in a new language, and reloads nothing', async () => {
  const { refetches, told } = await startApp();
  await userEvent.press(screen.getByText('choose es'));
  expect(await screen.findByText('es')).toBeOnTheScreen();
  expect(refetches).toHaveBeenCalledTimes(1);
  expect(told).toEqual(['fr', 'no longer fr', 'es']);
  expect([mockStored.get('app.locale'), mockPhone.reloads]).toEqual(['es', 0]);
});

it.each([
  [true, undefined],
  [false, 'ar'], // The phone refuses: the marker stays, and stops a second reload.
])('reloads once for Arabic; the phone can turn: %s', async (canTurn, marker) => {
  mockPhone.canTurn = canTurn;
  const { app } = await startApp();
  await userEvent.press(screen.getByText('choose ar'));
  expect(await screen.findByText('ar')).toBeOnTheScreen();
  expect(mockPhone.reloads).toBe(1);
  expect(mockStored.get('app.directionReload')).toBe('ar');

  // The mocked reload restarts nothing, so unmounting and starting again stands for it. When the
  // phone turned, the direction now fits and the marker goes; when it refused, the count must
  // still stay at 1.
  await app.unmount();
  await startApp();
  expect(await screen.findByText('ar')).toBeOnTheScreen();
  expect(mockPhone.reloads).toBe(1);
  expect(mockStored.get('app.directionReload')).toBe(marker);
});

// Where the layout mirrors, a 'left' style lands on the right, so the answers swap to keep things
// in place.
it('puts things on their side of the screen, whatever the layout mirrors', () => {
  expect([side('left'), textStart(true)]).toEqual(['left', 'right']);
  mockPhone.isRightToLeft = true;
  expect([side('left'), textStart(true)]).toEqual(['right', 'left']);
});

it('asks for a provider', async () => {
  await expect(render(<Screen />)).rejects.toThrow('useI18n doit être utilisé dans <I18nProvider>');
});

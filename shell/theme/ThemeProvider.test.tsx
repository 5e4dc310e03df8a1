import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Appearance } from 'react-native';

import { palettes } from '@/core/domain/theme';
import { paintPage } from '@/platform/paintPage';

import { ThemeProvider, useTheme } from '.';

jest.mock('@/platform/paintPage', () => ({ paintPage: jest.fn() }));

const openApp = async () => {
  const { result } = await renderHook(useTheme, { wrapper: ThemeProvider });
  await waitFor(() => expect(result.current.ready).toBe(true));
  return result;
};

beforeEach(() => AsyncStorage.clear());

it('paints nothing in the system’s colours before it knows the chosen ones', async () => {
  await AsyncStorage.setItem('app.appearance', 'dark');
  await openApp();
  expect(jest.mocked(paintPage).mock.calls).toEqual([[palettes.dark]]);
});

it.each([
  ['dark', 'dark'],
  ['Dark', 'light'],
  [null, 'light'],
])('a stored preference of %s gives the %s palette', async (stored, scheme) => {
  if (stored) await AsyncStorage.setItem('app.appearance', stored);
  const theme = await openApp();
  expect(theme.current.colors).toBe(palettes[scheme as 'light']);
});

it('changes at once, and remembers the choice', async () => {
  const theme = await openApp();
  await act(async () => theme.current.setPref('dark'));
  expect(theme.current.colors).toBe(palettes.dark);
  expect((await openApp()).current.pref).toBe('dark');
});

it('is still ready when nothing can be read', async () => {
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValueOnce(new Error('disk'));
  expect((await openApp()).current.pref).toBe('system');
  expect(Appearance.getColorScheme()).not.toBe('dark');
});

import { QueryClientProvider } from '@tanstack/react-query';
import { router, Stack, useUnstableGlobalHref } from 'expo-router';
import { act, renderRouter } from 'expo-router/testing-library';
import { useEffect } from 'react';

import { AuthContext } from '@/account/session';
import type { Profile } from '@/core/api/records';
import { I18nProvider } from '@/core/i18n/I18nProvider';
import { plainStorage } from '@/platform/plainStorage';
import { ThemeProvider } from '@/shell/theme';

import { Launch } from './Launch';
import { markNavigator, openCallScreen } from './openCallScreen';
import { queryClient } from './queryClient';

const professional = { id: 'ali', role: 'professional' } as Profile;
let address: string;

function Root() {
  const href = useUnstableGlobalHref();
  useEffect(() => {
    address = href;
  }, [href]);
  useEffect(markNavigator, []);
  return (
    <QueryClientProvider client={queryClient}>
      <ThemeProvider>
        <I18nProvider>
          <AuthContext value={{ profile: professional } as AuthContext}>
            <Stack screenOptions={{ animation: 'none' }} />
          </AuthContext>
        </I18nProvider>
      </ThemeProvider>
    </QueryClientProvider>
  );
}

const Page = () => null;
const settle = () => act(() => jest.advanceTimersByTimeAsync(100));

it('shows a call that was answered before the app had started, and then the first screen', async () => {
  await plainStorage.setItem('app.space', 'pro');
  openCallScreen({ id: '42', call: '7', answer: '1' });
  await renderRouter({ _layout: Root, index: Launch, 'call/[id]': Page, pro: Page });
  await settle();
  expect(address).toBe('/call/42?call=7&answer=1');
  await act(async () => router.back());
  await settle();
  expect(address).toBe('/pro');
});

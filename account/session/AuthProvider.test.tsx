import { QueryClient, QueryClientProvider, queryOptions } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { AuthProvider, noDevice, useAuth } from '@/account/session';
import { api } from '@/core/api/backend';
import { stopSharing } from '@/core/trip/positionSharing';

jest.mock('@/core/trip/positionSharing');

const client = new QueryClient();
const { queryKey } = queryOptions<string>({ queryKey: ['addresses'] });
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={client}>
    <AuthProvider device={noDevice}>{children}</AuthProvider>
  </QueryClientProvider>
);

it('lets one person play both sides of the demo', async () => {
  const { result, unmount } = await renderHook(useAuth, { wrapper });
  await waitFor(() => expect(result.current.ready).toBe(true));
  expect([result.current.isDemo, result.current.profile?.role]).toEqual([true, 'customer']);

  expect(stopSharing).not.toHaveBeenCalled();
  await act(() => result.current.signOut());
  expect(result.current.profile).toBeNull();
  // Whoever signs in next is not to be followed for the last person's trip.
  expect(stopSharing).toHaveBeenCalledTimes(1);

  client.setQueryData(queryKey, 'of the customer');
  await act(() => result.current.signIn('pro0@kavo', ''));
  expect(result.current.profile?.role).toBe('professional');
  expect(client.getQueryData(queryKey)).toBeUndefined();

  // As on the hosted service, a deleted account says why it opens no more.
  await act(() => result.current.signIn('brouillon', ''));
  await api.deleteMyAccount();
  await act(() => result.current.signOut());
  await expect(result.current.signIn('brouillon', '')).rejects.toThrow('ACCOUNT_SUSPENDED');
  expect([result.current.profile, await api.me()]).toEqual([null, null]);
  await act(() => result.current.signIn('pro0', ''));

  // The router may build the root anew in the middle of a run.
  await unmount();
  const rebuilt = await renderHook(useAuth, { wrapper });
  expect(rebuilt.result.current.profile?.role).toBe('professional');
  client.clear();
});

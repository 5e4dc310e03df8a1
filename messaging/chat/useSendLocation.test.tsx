import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { api } from '@/core/api/backend';
import type { BookingMessage } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import { I18nContext } from '@/core/i18n/I18nProvider';
import { findPosition } from '@/market/place/findPosition';

import { chatQueries } from './chatQueries';
import { useSendLocation } from './useSendLocation';

jest.mock('@/market/place/findPosition');
jest.mock('@/platform/dialog', () => ({ showDialog: async () => true }));

it('sends a new position though the last one may have arrived, and the same one only once', async () => {
  const ids: unknown[] = [];
  jest.spyOn(api.messages, 'sendLocation').mockImplementation(async (_booking, _lat, _lng, id) => {
    ids.push(id);
    throw new ApiError('NETWORK');
  });
  const queryClient = new QueryClient({
    defaultOptions: { mutations: { gcTime: Infinity }, queries: { gcTime: Infinity } },
  });
  const { result } = await renderHook(() => useSendLocation('booking'), {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>
        <I18nContext value={{ t: (key: string) => key } as never}>{children}</I18nContext>
      </QueryClientProvider>
    ),
  });
  for (const latitude of [31.63412, 31.63414, 31.64]) {
    jest.mocked(findPosition).mockResolvedValue({ latitude, longitude: -8 } as never);
    const sent = ids.length;
    await act(() => result.current.sendLocation());
    await waitFor(() => expect(ids).toHaveLength(sent + 1));
  }
  expect(ids[1]).toBe(ids[0]);
  expect(ids[2]).not.toBe(ids[0]);

  // It stands in the chat after all.
  await waitFor(() => expect(result.current.error).not.toBeNull());
  await act(async () => {
    const messages = [{ client_id: ids[2] }] as BookingMessage[];
    queryClient.setQueryData(chatQueries.thread('booking').queryKey, { messages, hasOlder: false });
  });
  await waitFor(() => expect(result.current.error).toBeNull());
});

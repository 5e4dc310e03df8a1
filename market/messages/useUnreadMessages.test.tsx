import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { AuthContext } from '@/account/session';
import { useUnreadMessages } from './useUnreadMessages';

jest.mock('@/core/api/backend', () => ({
  api: {
    messages: { unreadCounts: async () => ({ asClient: 2, asProfessional: 3 }) },
    customer: { listBookings: async () => [{ id: 'asClient' }, { id: 'read' }] },
  },
}));

it.each([
  ['customer', 5],
  // The messages of a professional's clients are not behind this tab.
  ['professional', 2],
])('counts for a %s: %i', async (role, count) => {
  const client = new QueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>
      <AuthContext value={{ profile: { role } } as AuthContext}>{children}</AuthContext>
    </QueryClientProvider>
  );
  const { result } = await renderHook(useUnreadMessages, { wrapper });
  await waitFor(() => expect(result.current).toBe(count));
  client.clear();
});

import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, screen, userEvent } from '@testing-library/react-native';

import { bookingQueries } from '@/client/booking/bookingQueries';
import { api } from '@/core/api/backend';
import type { BookingExtra } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import { queryClient } from '@/shell/root/queryClient';
import { renderInApp } from '@/tests/support/renderInApp';

import { ExtraProposal } from './ExtraProposal';

const extra = { id: 'e', description: 'Joint', photo_paths: [], amount_cents: 9000 } as const;

function Page() {
  useQuery(bookingQueries.extras('b'));
  return (
    <ExtraProposal bookingId="b" toPayCents={20_000} extra={extra as unknown as BookingExtra} />
  );
}

it('says within seconds that an answer failed, though nothing can be read', async () => {
  jest.useFakeTimers();
  jest.spyOn(api.customer, 'listExtras').mockReturnValue(new Promise(() => {}));
  jest.spyOn(api.customer, 'respondExtra').mockRejectedValue(new ApiError('NETWORK'));
  await renderInApp(
    <QueryClientProvider client={queryClient}>
      <Page />
    </QueryClientProvider>,
  );
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  await user.press(screen.getByRole('button', { name: /^Accepter/ }));
  await act(() => jest.advanceTimersByTimeAsync(6000));
  expect(screen.getByText(/^Connexion impossible/)).toBeOnTheScreen();
  queryClient.clear();
});

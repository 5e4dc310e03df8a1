import { QueryClient, QueryObserver, queryOptions } from '@tanstack/react-query';

import { forgetPersonalData } from './forgetPersonalData';

it('leaves nothing of the last person, on screen or still under way', async () => {
  let answerLate = (_answer: string) => {};
  const hidden = queryOptions<string>({ queryKey: ['addresses'] });
  const shown = queryOptions({ queryKey: ['bookings'], queryFn: async () => 'the next one' });
  const pending = queryOptions({
    queryKey: ['profile'],
    queryFn: () => new Promise<string>((resolve) => (answerLate = resolve)),
  });
  const client = new QueryClient({ defaultOptions: { queries: { staleTime: Infinity } } });
  client.setQueryData(hidden.queryKey, 'the last one');
  client.setQueryData(shown.queryKey, 'the last one');
  const screen = new QueryObserver(client, shown);
  const stops = [
    screen.subscribe(() => {}),
    new QueryObserver(client, pending).subscribe(() => {}),
  ];

  forgetPersonalData(client);
  answerLate('the last one');
  await Promise.resolve();
  for (const { queryKey } of [hidden, shown, pending]) {
    expect(client.getQueryData(queryKey)).toBeUndefined();
  }

  await client.refetchQueries(shown);
  expect(screen.getCurrentResult().data).toBe('the next one');
  stops.forEach((stop) => stop());
  client.clear();
});

import { QueryObserver } from '@tanstack/react-query';

import { queryClient } from './queryClient';

it('waits for what a write has made out of date, but not for ever', async () => {
  jest.useFakeTimers();
  const answer = jest.fn<Promise<string>, []>().mockResolvedValueOnce('old');
  const slow = new QueryObserver(queryClient, { queryKey: ['slow'], queryFn: answer });
  const stop = slow.subscribe(() => {});
  await jest.advanceTimersByTimeAsync(0);

  const done = jest.fn();
  answer.mockReturnValueOnce(new Promise(() => {}));
  void queryClient.invalidateQueries().then(done);
  await jest.advanceTimersByTimeAsync(4000);
  expect(done).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(done).toHaveBeenCalled();

  answer.mockResolvedValueOnce('new');
  await queryClient.invalidateQueries();
  expect(slow.getCurrentResult().data).toBe('new');
  stop();
  queryClient.clear();
  jest.useRealTimers();
});

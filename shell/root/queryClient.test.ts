import { QueryObserver } from '@tanstack/react-query';

import { queryClient } from './queryClient';

it('waits a second at most for what a write has made out of date', async () => {
  jest.useFakeTimers();
  const answer = jest.fn<Promise<string>, []>().mockResolvedValueOnce('old');
  const slow = new QueryObserver(queryClient, { queryKey: ['slow'], queryFn: answer });
  const stop = slow.subscribe(() => {});
  await jest.advanceTimersByTimeAsync(0);

  const done = jest.fn();
  answer.mockReturnValueOnce(new Promise(() => {}));
  void queryClient.invalidateQueries().then(done);
  await jest.advanceTimersByTimeAsync(999);
  expect(done).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(done).toHaveBeenCalled();

  answer.mockResolvedValueOnce('new');
  await queryClient.invalidateQueries();
  expect(slow.getCurrentResult().data).toBe('new');
  stop();
  queryClient.clear();
  jest.useRealTimers();
});

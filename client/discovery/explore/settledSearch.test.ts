import { act, renderHook } from '@testing-library/react-native';

import { serverSearchTerm, useSettledValue } from './settledSearch';

it.each([
  ['pl', 'p', ''],
  ['p', 'plo', ''],
  ['plo', 'pl ', 'pl'],
  [' pl ', ' pl ', 'pl'],
])('typed "%s", settled "%s": asks for "%s"', (typed, settled, term) => {
  expect(serverSearchTerm(typed, settled)).toBe(term);
});

it('skips what did not rest', async () => {
  jest.useFakeTimers();
  const { result, rerender } = await renderHook(
    ({ text }: { text: string }) => useSettledValue(text),
    { initialProps: { text: 'p' } },
  );
  await rerender({ text: 'pl' });
  await act(async () => jest.advanceTimersByTime(299));
  await rerender({ text: 'plo' });
  await act(async () => jest.advanceTimersByTime(299));
  expect(result.current).toBe('p');
  await act(async () => jest.advanceTimersByTime(1));
  expect(result.current).toBe('plo');
  jest.useRealTimers();
});

import { act, renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useRowsOnScroll } from './useRowsOnScroll';

const nearTheEnd = (height: number) =>
  ({
    nativeEvent: {
      contentOffset: { y: height - 800 },
      contentSize: { height },
      layoutMeasurement: { height: 700 },
    },
  }) as NativeSyntheticEvent<NativeScrollEvent>;

it('grows once for each height, and anew for another list and back', async () => {
  const { result, rerender } = await renderHook(
    ({ list }: { list: string }) => useRowsOnScroll(8, list),
    {
      initialProps: { list: 'open' },
    },
  );
  const scroll = () => act(() => result.current.onScroll(nearTheEnd(2000)));
  await scroll();
  await scroll();
  expect(result.current.count).toBe(16);

  await rerender({ list: 'past' });
  expect(result.current.count).toBe(8);
  await rerender({ list: 'open' });
  await scroll();
  expect(result.current.count).toBe(16);
});

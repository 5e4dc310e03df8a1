import { renderHook } from '@testing-library/react-native';

import { useParameters } from './useParameters';

jest.mock('expo-router', () => ({
  useLocalSearchParams: () => ({ id: 'a', code: ['first', 'second'] }),
}));

it('takes the first of a parameter that is given twice', async () => {
  const { result } = await renderHook(() => useParameters());
  expect(result.current).toEqual({ id: 'a', code: 'first' });
});

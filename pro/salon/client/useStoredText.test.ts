import { act, renderHook } from '@testing-library/react-native';

import { useStoredText } from './useStoredText';

it('shows what was saved though it is read again only later, and keeps what is typed meanwhile', async () => {
  const { result, rerender } = await renderHook(useStoredText, { initialProps: 'Ancienne note' });
  const type = (text: string) => act(() => result.current[1](text));
  await type('Appeler le 06 12 34 56 78 ');
  await act(() => result.current[2]());
  expect(result.current[0]).toBe('Appeler le •••');

  await type('Appeler le soir');
  await rerender('Appeler le •••');
  expect(result.current[0]).toBe('Appeler le soir');

  await rerender('');
  expect(result.current[0]).toBe('');
});

import { act, renderHook } from '@testing-library/react-native';

import { useStoredText } from './useStoredText';

it('starts anew once another text is stored, also when the former one comes back', async () => {
  const { result, rerender } = await renderHook(useStoredText, { initialProps: 'Avant' });
  await act(() => result.current.type('Tapé'));
  expect(result.current.text).toBe('Tapé');
  await rerender('Après');
  expect(result.current.text).toBe('Après');
  await rerender('Avant');
  expect(result.current.text).toBe('Avant');
});

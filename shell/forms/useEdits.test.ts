import { act, renderHook } from '@testing-library/react-native';

import { useEdits } from './useEdits';

it('keeps what was edited, and follows what is stored in everything else', async () => {
  const first = { name: 'Salma', tags: ['VIP'], note: 'Avant' };
  const { result, rerender } = await renderHook(useEdits<typeof first>, { initialProps: first });
  const shown = () => result.current.values;
  await act(async () => result.current.edit({ name: 'Salima', tags: ['VIP', 'Henné'] }));

  await rerender({ ...first, note: 'Après' });
  expect(shown()).toEqual({ name: 'Salima', tags: ['VIP', 'Henné'], note: 'Après' });
  expect(result.current.over({ ...first, note: 'Plus tard' }).note).toBe('Plus tard');

  // Saved. Another device changes both again.
  await rerender({ name: 'Salima', tags: ['VIP', 'Henné'], note: 'Après' });
  await rerender({ name: 'Selma', tags: [], note: 'Après' });
  expect(shown()).toEqual({ name: 'Selma', tags: [], note: 'Après' });
});

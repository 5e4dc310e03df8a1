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

it('follows again once an edit was stored in other words', async () => {
  const first = { name: 'Salma', note: '' };
  const { result, rerender } = await renderHook(useEdits<typeof first>, { initialProps: first });
  const edit = (name: string) => act(async () => result.current.edit({ name }));
  const shown = () => result.current.values.name;

  await edit('Salima ');
  await act(async () => {
    const refused = result.current.saving(Promise.reject(new Error('NETWORK')));
    await expect(refused).rejects.toThrow('NETWORK');
  });
  await rerender({ ...first, name: 'Selma' });
  expect(shown()).toBe('Salima ');

  let answer = () => {};
  const write = new Promise<void>((resolve) => (answer = resolve));
  await act(async () => void result.current.saving(write));
  await act(async () => result.current.edit({ note: 'Typed meanwhile' }));
  await act(async () => answer());
  expect(shown()).toBe('Salima ');
  await rerender({ ...first, name: 'Salima' });
  expect(result.current.values).toEqual({ name: 'Salima', note: 'Typed meanwhile' });
  await edit('Salima ');
  expect(shown()).toBe('Salima ');
});

it('keeps what was typed back while something else was being saved', async () => {
  const first = { name: 'Salma' };
  const { result, rerender } = await renderHook(useEdits<typeof first>, { initialProps: first });
  const edit = (name: string) => act(async () => result.current.edit({ name }));
  await edit('Salmaa');
  let answer = () => {};
  const write = new Promise<void>((resolve) => (answer = resolve));
  await act(async () => void result.current.saving(write));
  await edit('Salma');
  await act(async () => answer());
  await rerender({ name: 'Salmaa' });
  expect(result.current.values.name).toBe('Salma');
});

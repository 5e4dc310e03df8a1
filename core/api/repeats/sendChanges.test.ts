import { changesTo, sendChanges } from './sendChanges';

it('finds what differs; none and an empty text are the same', () => {
  const stored = { name: 'Salma', bio: null, note: 'Avant', years: 0 };
  const wanted = { name: 'Salma', bio: '', note: '', years: null };
  expect(changesTo(stored, wanted)).toEqual({ note: '', years: null });
});

it('sends what is taken back after a lost answer', async () => {
  const stored = { name: 'Salma', note: '' };
  const send = jest.fn().mockRejectedValueOnce(new Error('NETWORK'));
  const lost = sendChanges(stored, { ...stored, name: 'Salmaa' }, send);
  await expect(lost).rejects.toThrow('NETWORK');
  await sendChanges(stored, stored, send);
  expect(send).toHaveBeenLastCalledWith({ name: 'Salma' });
});

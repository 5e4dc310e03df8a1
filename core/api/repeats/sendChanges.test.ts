import { changesTo } from './sendChanges';

it('finds what differs; none and an empty text are the same', () => {
  const stored = { name: 'Salma', bio: null, note: 'Avant', years: 0 };
  const wanted = { name: 'Salma', bio: '', note: '', years: null };
  expect(changesTo(stored, wanted)).toEqual({ note: '', years: null });
});

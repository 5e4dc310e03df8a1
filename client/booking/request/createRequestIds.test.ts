import { createRequestIds, type RequestContent } from './createRequestIds';

const request: RequestContent = {
  offerId: 'offer',
  addressId: 'home',
  start: '2026-05-05T10:00:00.000Z',
  quantity: 1,
  notes: 'Deuxième étage',
  promoCode: null,
  offerSubtotalCents: null,
  teamMemberId: null,
};

it.each<[string, Partial<RequestContent>, 'same' | 'new']>([
  ['nothing', {}, 'same'],
  ['the notes', { notes: 'Troisième étage' }, 'same'],
  ['the time', { start: '2026-05-05T10:30:00.000Z' }, 'new'],
  ['the quantity', { quantity: 2 }, 'new'],
  ['the address', { addressId: null }, 'new'],
  ['the promo code', { promoCode: 'DEMO10' }, 'new'],
  ['the price', { offerSubtotalCents: 14_000 }, 'new'],
  ['the team member', { teamMemberId: 'amina' }, 'new'],
])('after a change of %s', (_, changes, expected) => {
  const idOf = createRequestIds();
  const first = idOf(request);
  const second = idOf({ ...request, ...changes });
  expect(second === first ? 'same' : 'new').toBe(expected);
  expect(idOf(request)).toBe(first);
});

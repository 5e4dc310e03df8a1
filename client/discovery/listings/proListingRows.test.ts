import { rawApi } from '@/core/api/backend';
import type { OfferListing } from '@/core/api/records';
import type { ProfessionalKind } from '@/core/domain/types';

import { listingsByService } from './listingQueries';
import { listedServices, proListingRows, type ListedService } from './proListingRows';

const aService = (id: string, more: Partial<ListedService> = {}): ListedService => ({
  id,
  category_id: 'hair',
  is_technical_visit: false,
  salon_available: false,
  pricing_type: 'fixed',
  min_quantity: 1,
  ...more,
});

const anOffer = (
  id: string,
  dh: number,
  { kind = 'home' as ProfessionalKind, rating_count = 0 } = {},
): OfferListing => ({
  professional_service_id: `${id} ${dh}`,
  price_cents: dh * 100,
  professional: { id, display_name: id, rating_avg: 0, rating_count, kind, avatar_path: null },
});

const pricesOf = (services: ListedService[], listings: Record<string, OfferListing[]>) =>
  proListingRows(services, listings).map((row) => [row.id, row.min_price_cents / 100]);

it('shows the least that an order costs in the category that the card opens', () => {
  const services = [
    aService('cut'),
    aService('brushing'),
    aService('plait', { pricing_type: 'per_unit', min_quantity: 3 }),
    aService('nails', { category_id: 'nails' }),
  ];
  const listings = {
    cut: [anOffer('Salma', 300)],
    brushing: [anOffer('Salma', 250)],
    // 90 DH for one, but nobody can order fewer than three.
    plait: [anOffer('Salma', 90), anOffer('Nadia', 50)],
    nails: [anOffer('Salma', 100)],
  };
  expect(pricesOf(services, listings)).toEqual([
    ['Nadia', 150],
    ['Salma', 250],
  ]);
});

it('lists who travels, most reviewed first', () => {
  const listings = {
    cut: [
      anOffer('Zineb', 100, { rating_count: 12 }),
      anOffer('Amal', 100, { rating_count: 12 }),
      anOffer('Fixed salon', 100, { kind: 'salon', rating_count: 50 }),
      anOffer('Omar', 100, { kind: 'both', rating_count: 13 }),
    ],
  };
  expect(pricesOf([aService('cut')], listings).map(([id]) => id)).toEqual([
    'Omar',
    'Amal',
    'Zineb',
  ]);
});

it('never lists technical visits, and in salons only what salons do', () => {
  const services = [
    aService('visit', { is_technical_visit: true, salon_available: true }),
    aService('home only'),
    aService('anywhere', { salon_available: true }),
  ];
  const idsIn = (mode: 'home' | 'salon') => listedServices(services, mode).map(({ id }) => id);
  expect([idsIn('home'), idsIn('salon')]).toEqual([['home only', 'anywhere'], ['anywhere']]);
});

it('asks for at most 60 services a call and joins the answers', async () => {
  const ids = Array.from({ length: 61 }, (_, index) => `service ${index}`);
  const call = jest
    .spyOn(rawApi, 'listProListings')
    .mockImplementation(async (asked) => Object.fromEntries(asked.map((id) => [id, []])));
  expect(Object.keys(await listingsByService(ids, 'salon', 'gueliz', 'Rabat'))).toEqual(ids);
  expect(call.mock.calls).toEqual([
    [ids.slice(0, 60), null, 'salon', 'Rabat'],
    [ids.slice(60), null, 'salon', 'Rabat'],
  ]);
});

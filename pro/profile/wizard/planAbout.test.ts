import type { ProDossier, Profile, ServiceOffer } from '@/core/api/records';
import type { Service } from '@/core/domain/types';

import { knownPhone, planAbout, type AboutForm, type AboutWrites } from './planAbout';
import { publicName } from './publicName';

const aService = (id: string, fields: Partial<Service> = {}) =>
  ({ id, base_price_cents: 10_000, salon_available: true, ...fields }) as Service;
const services = [
  aService('new'),
  aService('active'),
  aService('paused'),
  aService('homeOnly', { salon_available: false }),
  aService('own', { owner_professional_id: 'me' }),
];
const anOffer = (service_id: string, is_active: boolean) =>
  ({ service_id, is_active, price_cents: 12_300 }) as ServiceOffer;

const profile = { first_name: 'Amal', last_name: 'Idrissi', phone: '+212612345678' } as Profile;
const aDossier = (legal_name?: string) =>
  ({
    professional: { kind: 'home', display_name: 'Amal I.', bio: null },
    private: legal_name === undefined ? null : { legal_name, phone: '' },
    services: [
      anOffer('active', true),
      anOffer('paused', false),
      anOffer('homeOnly', true),
      anOffer('own', true),
    ],
  }) as unknown as ProDossier;

const form: AboutForm = {
  first: ' Amal ',
  last: 'Idrissi',
  kind: 'home',
  salonName: '',
  phone: '',
  tool: null,
  services: new Set(['new', 'active', 'paused']),
};
const facts = { dossier: aDossier(), profile, services };
const plan = (changed: Partial<AboutForm> = {}, legalName?: string) =>
  planAbout({ ...form, ...changed }, { ...facts, dossier: aDossier(legalName) }) as AboutWrites;

it.each<[string, Partial<AboutForm>]>([
  ['needNames', { first: 'A' }],
  ['needSalonName', { kind: 'salon', salonName: ' S ' }],
  ['noService', { services: new Set() }],
  ['noService', { services: new Set(['own']) }],
  ['noService', { kind: 'salon', salonName: 'Riad', services: new Set(['homeOnly']) }],
])('refuses with %s: %j', (refusal, changed) => {
  expect(plan(changed)).toBe(refusal);
});

it('adds what is new, leaves prices alone, and drops what no longer fits', () => {
  expect(plan()).toEqual({
    professional: { display_name: 'Amal I.', kind: 'home' },
    details: { legal_name: 'Amal Idrissi', phone: '+212612345678', current_tool: null },
    account: { first_name: 'Amal', last_name: 'Idrissi', phone: '+212612345678' },
    offers: [
      { serviceId: 'new', price: 10_000 },
      { serviceId: 'paused', price: 12_300 },
    ],
    dropped: ['homeOnly'],
  });
  const salon = plan({ kind: 'salon', salonName: 'Riad', services: new Set(['new', 'homeOnly']) });
  expect(salon.professional).toEqual({ display_name: 'Riad', kind: 'salon' });
  expect(salon.dropped).toEqual(['active', 'paused', 'homeOnly']);
});

it('keeps a legal name that was typed, and renews one that copied the account’s', () => {
  expect(plan({ first: 'Amina' }, 'Amal Idrissi El Alaoui').details.legal_name).toBe(
    'Amal Idrissi El Alaoui',
  );
  expect(plan({ first: 'Amina' }, 'Amal Idrissi').details.legal_name).toBe('Amina Idrissi');
  const long = { first: 'a'.repeat(80), last: 'b'.repeat(80) };
  expect(plan(long).details.legal_name).toHaveLength(120);
});

it('takes a known number only if it is one', () => {
  const withPhone = (phone: string) => ({ ...facts, profile: { ...profile, phone } });
  expect(knownPhone(facts)).toBe('+212612345678');
  expect(knownPhone(withPhone('12'))).toBeNull();
  expect(planAbout({ ...form, phone: '12' }, withPhone('12'))).toBe('needPhone');
  expect(planAbout({ ...form, phone: '06 12 34 56 78' }, withPhone('12'))).toMatchObject({
    account: { phone: '0612345678' },
  });
});

it.each([
  ['Alpha', 'beta', 'Alpha B.'],
  [' Alpha ', '2beta', 'Alpha B.'],
  ['Salma', '’t Hart', 'Salma T.'],
  ['Alpha', '12', 'Alpha'],
  ['Alpha', '', 'Alpha'],
  ['سلمى', 'العلوي', 'سلمى ا.'],
])('shows %s %s as %s', (first, last, shown) => {
  expect(publicName(first, last)).toBe(shown);
});

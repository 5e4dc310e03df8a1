import type { ProDossier, Profile, ServiceOffer } from '@/core/api/records';
import type { ProfessionalKind, Service } from '@/core/domain/types';

import { aboutForm, knownPhone, planAbout, type AboutForm, type AboutWrites } from './planAbout';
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
  legalName: null,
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

it('takes a salon’s address away with the salon, and leaves a place of practice alone', () => {
  const place = (stored: ProfessionalKind, chosen: ProfessionalKind) => {
    const dossier = aDossier();
    dossier.professional.kind = stored;
    const changed = { ...form, kind: chosen, salonName: 'Riad' };
    return (planAbout(changed, { ...facts, dossier }) as AboutWrites).professional;
  };
  const nowhere = {
    salon_address_line1: null,
    salon_address_details: null,
    salon_latitude: null,
    salon_longitude: null,
    salon_zone_id: null,
  };
  expect(place('salon', 'home')).toMatchObject(nowhere);
  expect(place('both', 'home')).toMatchObject(nowhere);
  expect(place('home', 'home')).not.toHaveProperty('salon_zone_id');
  expect(place('salon', 'both')).not.toHaveProperty('salon_zone_id');
});

it('keeps a legal name that was typed, and renews one that copied the account’s', () => {
  const legalName = (stored: string) => {
    const shown = aboutForm({ dossier: aDossier(stored), profile });
    return plan({ ...shown, first: 'Amina' }).details.legal_name;
  };
  expect(legalName('Amal Idrissi El Alaoui')).toBe('Amal Idrissi El Alaoui');
  expect(legalName('Amal Idrissi')).toBe('Amina Idrissi');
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

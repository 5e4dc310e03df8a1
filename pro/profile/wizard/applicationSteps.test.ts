import type { ProDossier, Profile } from '@/core/api/records';

import { nextStep, stepsDone } from './applicationSteps';

const profile = { first_name: 'Amal', last_name: 'Idrissi' } as Profile;
const salon = { salon_address_line1: '12 rue X', salon_latitude: 31.6, salon_zone_id: 'z' };

interface Stored {
  place?: object;
  zones?: string[];
  documents?: string[];
  offered?: boolean;
}

const aFile = ({ place = {}, zones = [], documents = [], offered = true }: Stored) =>
  ({
    professional: { kind: 'home', display_name: 'Amal I.', ...place },
    private: { phone: '0612345678' },
    services: [{ is_active: offered }],
    zone_ids: zones,
    documents: documents.map((status) => ({ doc_type: 'identity', status })),
  }) as unknown as ProDossier;

it.each<[string, Stored, number]>([
  ['nothing offered any more', { zones: ['z'], documents: ['approved'], offered: false }, 1],
  ['no area to travel in', {}, 2],
  ['a salon without a place', { place: { kind: 'salon' }, zones: ['z'] }, 2],
  ['a salon in its place', { place: { kind: 'salon', ...salon } }, 3],
  ['a salon that travels, nowhere yet', { place: { kind: 'both', ...salon } }, 2],
  ['an area', { zones: ['z'] }, 3],
])('goes on after: %s', (_, stored, step) => {
  expect(nextStep(stepsDone(aFile(stored), profile))).toBe(step);
});

it('asks for another identity document only when each was refused', () => {
  const isDone = (...documents: string[]) => stepsDone(aFile({ documents }), profile)[2];
  expect([isDone(), isDone('rejected'), isDone('rejected', 'pending')]).toEqual([
    false,
    false,
    true,
  ]);
});

import { applicationParts } from './applicationParts';

type File = Parameters<typeof applicationParts>[0];

const offer = (is_active: boolean) => ({ is_active }) as File['services'][number];
const aFile = (fields: Partial<File>): File => ({
  professional: { kind: 'both', salon_address_line1: null },
  services: [],
  zone_ids: [],
  documents: [],
  ...fields,
});

it.each<[string, Partial<File>, string[]]>([
  ['an empty file of someone who does both', {}, ['services', 'place', 'zones', 'identity']],
  [
    'a salon with an offer and an address',
    {
      professional: { kind: 'salon', salon_address_line1: '12, rue Yougoslavie' },
      services: [offer(true)],
    },
    ['services ✓', 'place ✓', 'identity'],
  ],
  [
    'at home, with offers that are all switched off',
    {
      professional: { kind: 'home' },
      services: [offer(false)],
      zone_ids: ['gueliz'],
      documents: [{ doc_type: 'identity', status: 'rejected' }],
    },
    ['services', 'zones ✓', 'identity'],
  ],
  [
    'an identity document sent again',
    {
      professional: { kind: 'home' },
      documents: [
        { doc_type: 'identity', status: 'rejected' },
        { doc_type: 'identity', status: 'pending' },
      ],
    },
    ['services', 'zones', 'identity ✓'],
  ],
])('asks for what is missing: %s', (_, fields, expected) => {
  const parts = applicationParts(aFile(fields));
  expect(parts.map(({ part, isDone }) => part + (isDone ? ' ✓' : ''))).toEqual(expected);
});

import { generateSlots, type SlotRequest } from './slots';

// A Monday on which the brand clock is an hour ahead of UTC.
const aRequest = (fields: Partial<SlotRequest> = {}): SlotRequest => ({
  day: '2025-06-02',
  windows: [{ weekday: 1, start_time: '09:00', end_time: '12:00' }],
  exceptions: [],
  durationMinutes: 60,
  stepMinutes: 30,
  busy: [],
  now: '2025-06-01T08:00:00Z',
  minLeadHours: 0,
  maxAdvanceDays: 30,
  ...fields,
});

const starts = (fields: Partial<SlotRequest>) =>
  generateSlots(aRequest(fields)).map(({ slot_start }) => {
    const minutes = (Date.parse(slot_start) / 60_000 + 60) % 1440;
    return `${String(Math.floor(minutes / 60)).padStart(2, '0')}:${String(minutes % 60).padStart(2, '0')}`;
  });

const window = (start_time: string, end_time: string) => ({ weekday: 1, start_time, end_time });
const morning = ['09:00', '09:30', '10:00', '10:30', '11:00'];

it.each<[string, Partial<SlotRequest>, string[]]>([
  ['an open morning', {}, morning],
  [
    'today, with an hour of notice',
    { now: '2025-06-02T08:00:00Z', minLeadHours: 1 },
    ['10:00', '10:30', '11:00'],
  ],
  [
    'around a booking, which it may touch',
    { busy: [{ start: '2025-06-02T09:00:00Z', end: '2025-06-02T09:30:00Z' }] },
    ['09:00', '10:30', '11:00'],
  ],
  ['up to the last day that can be booked', { maxAdvanceDays: 1 }, ['09:00']],
  ['until midnight', { windows: [window('22:00', '24:00')] }, ['22:00', '22:30', '23:00']],
  ['an opening off the grid', { windows: [window('09:15', '11:00')] }, ['09:30', '10:00']],
  ['a step that does not divide the hour', { stepMinutes: 45 }, ['09:15', '10:00', '10:45']],
  ['a closed day', { exceptions: ['2025-06-02'] }, []],
  ['another weekday', { day: '2025-06-03' }, []],
  ['no step', { stepMinutes: 0 }, []],
  ['an unreadable step', { stepMinutes: NaN }, []],
])('offers the slots of %s', (_, fields, expected) => {
  expect(starts(fields)).toEqual(expected);
});

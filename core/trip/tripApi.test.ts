import { arriveClientTrip, arriveTrip } from './tripApi';

const mockTrip = { stage: 'en_route', arrived_at: null as string | null };
const mockLost = { data: null, error: { message: 'TypeError: Failed to fetch' } };
jest.mock('@/core/api/backend', () => ({
  supabase: {
    rpc: async (name: string) => {
      if (name.startsWith('get_')) return { data: { ...mockTrip }, error: null };
      Object.assign(mockTrip, { stage: 'arrived', arrived_at: '2026-05-04T09:30:00Z' });
      return mockLost;
    },
  },
}));

it.each([
  ['professional', arriveTrip],
  ['client', arriveClientTrip],
])('takes the %s for arrived though the answer was lost', async (_, arrive) => {
  Object.assign(mockTrip, { stage: 'en_route', arrived_at: null });
  expect(await arrive('b')).toMatchObject({ stage: 'arrived' });
});

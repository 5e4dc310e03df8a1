/*
 * Renders the statistics and assistant screens on the demo backend and makes chosen reads fail or
 * return fixed bookings. The cases check that a failure stays where it happened and can be
 * retried. Expected texts are the French ones, and amounts in cents appear as whole dirhams.
 */
import { screen, userEvent } from '@testing-library/react-native';

import { api, rawApi, setDemoUser } from '@/core/api/backend';
import { DEMO_IDS } from '@/core/demo/seed/demoAccounts';
import { ApiError } from '@/core/domain/errors';
import { renderInApp } from '@/tests/support/renderInApp';

import { AssistantScreen } from './AssistantScreen';
import { StatsScreen } from './StatsScreen';

beforeEach(() => setDemoUser(DEMO_IDS.professional));
afterEach(() => jest.restoreAllMocks());

/**
 * Finds a figure by its accessible label, the one that holds name and value together.
 */
const figure = (name: RegExp) => screen.findByRole('img', { name });

it('draws the months against the best one, in words too', async () => {
  const [paid] = (await api.pro.listBookings()).filter(({ payment }) => payment?.amount_cents);
  const now = new Date();
  // Noon on the first of the month keeps clear of a change of month between time zones. A negative
  // month index rolls back into the previous year, so the helper also works in January.
  const inMonth = (monthsAgo: number, amount_cents: number) => ({
    ...paid!,
    id: String(monthsAgo),
    completed_at: new Date(now.getFullYear(), now.getMonth() - monthsAgo, 1, 12).toISOString(),
    payment: {
      ...paid!.payment!,
      status: 'settled' as const,
      amount_cents,
      commission_due_cents: monthsAgo * 1_000,
    },
  });
  // The bars get 100 and 300 DH, while the client read fails in the same render.
  jest.spyOn(api.pro, 'listBookings').mockResolvedValue([inMonth(1, 10_000), inMonth(2, 30_000)]);
  jest.spyOn(api.pro, 'listClients').mockRejectedValue(new ApiError('NETWORK'));
  await renderInApp(<StatsScreen go={jest.fn()} />);

  expect(await figure(/^\S+ \d{4}, 300\sDH, 1 prestation$/)).toBeOnTheScreen();
  const smaller = await figure(/^\S+ \d{4}, 100\sDH, 1 prestation$/);
  // 10,000 of 30,000 cents is 33.3%, rounded to 33.
  expect(JSON.stringify(smaller.toJSON())).toContain('"width":"33%"');
  // Two months ago gives a commission of 2 times 1,000 cents, thus 20 DH.
  expect(screen.getByText(/^Payé 300\sDH · Commission 20\sDH/)).toBeOnTheScreen();
  expect(screen.queryByText(/Sans commission/)).toBeNull();
  // What could not be read takes nothing else away.
  expect(await screen.findByRole('button', { name: 'Réessayer' })).toBeOnTheScreen();
});

it('keeps the way back from a period that cannot be read', async () => {
  // Taken before the replacement, so that the stub can pass other periods to the real method
  // without calling itself.
  const { salon } = api;
  const stats = (days: number) =>
    days === 90 ? Promise.reject(new ApiError('NETWORK')) : salon.stats(days);
  jest.replaceProperty(rawApi, 'salon', { ...salon, stats });
  await renderInApp(<StatsScreen go={jest.fn()} />);
  // Waits for the first period to load, since the panel would be absent had that one failed.
  await figure(/^Visites, 42/);
  await userEvent.press(screen.getByRole('radio', { name: '90 jours' }));
  await screen.findByRole('button', { name: 'Réessayer' });
  await userEvent.press(screen.getByRole('radio', { name: '30 jours' }));
  expect(await figure(/^Visites, 42/)).toBeOnTheScreen();
});

it('gives no advice on bookings that it could not read', async () => {
  // Only the first call fails; the next one reaches the demo data, which the retry needs.
  const read = jest.spyOn(api.pro, 'listBookings').mockRejectedValueOnce(new ApiError('NETWORK'));
  const go = jest.fn();
  await renderInApp(<AssistantScreen go={go} />);
  await userEvent.press(await screen.findByRole('button', { name: 'Réessayer' }));
  // One read on opening and one for the retry.
  expect(read).toHaveBeenCalledTimes(2);
  expect(await screen.findByText('1 paiement en espèces à déclarer.')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Déclarer' }));
  expect(go).toHaveBeenCalledWith('/pro/revenus');
});

import { screen } from '@testing-library/react-native';

import { services } from '@/core/domain/catalogRecords.fixture';
import { renderInApp } from '@/tests/support/renderInApp';

import { ServiceRow } from './ServiceRow';

jest.mock('expo-router', () => ({ useRouter: jest.fn() }));

it.each([
  [{ min_price_cents: 4000, min_quantity: 1 }, '30 min · Dès 40 DH'],
  [{ min_price_cents: 4000, min_quantity: 2 }, '30 min · Dès 80 DH'],
  [{ min_price_cents: 0, min_quantity: 1 }, '30 min'],
])('shows for %j the least that an order costs: %s', async (least, expected) => {
  const service = { ...services[0]!, duration_minutes: 30, ...least };
  await renderInApp(<ServiceRow service={service} mode="home" isFirst />);
  expect(screen.getByText(expected)).toBeTruthy();
});

import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { api, service, setDemoUser } from '@/core/api/backend';
import type { ProBookingView } from '@/core/api/records';
import { DEMO_IDS } from '@/core/demo/seed/demoAccounts';
import { ApiError } from '@/core/domain/errors';
import { showDialog } from '@/platform/dialog';
import { renderInApp } from '@/tests/support/renderInApp';

import { RequestsScreen } from './RequestsScreen';

jest.mock('expo-router', () => ({ router: { push: jest.fn() }, useRouter: () => ({}) }));
jest.mock('@/platform/dialog', () => ({ showDialog: jest.fn(async () => undefined) }));

const { pro } = api;

beforeEach(() => setDemoUser(DEMO_IDS.professional));
afterEach(() => jest.restoreAllMocks());

const acceptButton = () => screen.findByRole('button', { name: 'Accepter' });

it('does not call a request accepted that has expired meanwhile', async () => {
  jest.spyOn(service.pro, 'respond').mockResolvedValue({ status: 'expired' } as ProBookingView);
  await renderInApp(<RequestsScreen go={jest.fn()} />);
  await userEvent.press(await acceptButton());
  expect(showDialog).toHaveBeenCalledWith(
    expect.objectContaining({
      title: 'Cette action n’est plus possible pour cette réservation.',
    }),
  );
  expect(screen.queryByText(/^Demande acceptée/)).toBeNull();
});

it('keeps the requests on screen when they cannot be read again', async () => {
  await renderInApp(<RequestsScreen go={jest.fn()} />);
  await acceptButton();
  jest.spyOn(pro, 'listBookings').mockRejectedValue(new ApiError('NETWORK'));
  jest.spyOn(service.pro, 'respond').mockRejectedValue(new ApiError('NETWORK'));
  await userEvent.press(await acceptButton());
  await screen.findByRole('button', { name: 'Réessayer' });
  expect(await acceptButton()).toBeEnabled();
});

it('accepts once, however often the button is pressed', async () => {
  const respond = jest.spyOn(service.pro, 'respond');
  await renderInApp(<RequestsScreen go={jest.fn()} />);
  const button = await acceptButton();
  const { onClick } = button.props as { onClick: (event: object) => void };
  await act(async () => {
    // Both before the button is drawn as busy.
    onClick({});
    onClick({});
  });
  await screen.findByText(/^Demande acceptée/);
  expect(respond).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Aucune demande n’attend votre réponse.')).toBeOnTheScreen();
});

it('says what was done with a booking that has moved to another view', async () => {
  jest.mocked(showDialog).mockResolvedValue(true);
  await renderInApp(<RequestsScreen initialView="a-venir" go={jest.fn()} />);
  const bookings = (await screen.findAllByText(/^Réf\./)).length;
  await userEvent.press(screen.getByRole('button', { name: 'Marquer comme terminée' }));
  await waitFor(() => expect(screen.getAllByText(/^Réf\./)).toHaveLength(bookings - 1));
  expect(screen.getByText(/^Mission terminée\./)).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('radio', { name: 'Terminées' }));
  expect(screen.queryByText(/^Mission terminée\./)).toBeNull();
});

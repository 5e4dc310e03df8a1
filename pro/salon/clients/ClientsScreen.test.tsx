import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

import { api } from '@/core/api/backend';
import type { ClientDuplicate, ProClientRecord } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';
import { showDialog } from '@/platform/dialog';

import { renderAsSalon, standInSalon } from '../asSalon.fixture';
import { ClientsScreen } from './ClientsScreen';

jest.mock('@/platform/dialog', () => ({ showDialog: jest.fn(async () => undefined) }));
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const aClient = (id: string, name: string): ProClientRecord => ({
  id,
  name,
  note: null,
  from_kavo: false,
  visits: 1,
  last_visit: null,
  next_visit: null,
  last_service: null,
});
const aPair = (keep: string, merge: string, match?: string): ClientDuplicate => ({
  keep: { id: keep, name: keep, client_number: 4, from_kavo: true, visits: 2 },
  merge: { id: merge, name: merge, client_number: 9, visits: 0 },
  match,
});

const standIn = (clients: ProClientRecord[], pairs: ClientDuplicate[] = []) => {
  jest.spyOn(api.pro, 'listClients').mockResolvedValue(clients);
  return standInSalon({
    clients: jest.fn().mockRejectedValue(new ApiError('NETWORK')),
    duplicates: jest.fn().mockResolvedValue(pairs),
    mergeClients: jest.fn().mockResolvedValue(undefined),
  });
};

it('merges the pair that was ticked, once, and no other', async () => {
  const pairs = [aPair('Salma', 'Salma B', 'close'), aPair('Rim', 'Rym'), aPair('Nora', 'Salma B')];
  const salon = jest.mocked(standIn([aClient('Salma', 'Salma')], pairs));
  salon.mergeClients.mockRejectedValueOnce(new ApiError('NETWORK'));
  await renderAsSalon(<ClientsScreen />);

  const into = (name: string) => screen.getByRole('button', { name: `Fusionner dans ${name}` });
  const ticks = await screen.findAllByRole('button', { name: 'Oui, c’est le même client' });
  expect(into('Salma')).toBeDisabled();
  await userEvent.press(ticks[0]!);
  expect(into('Rim')).toBeDisabled();

  await userEvent.press(into('Salma'));
  await waitFor(() => expect(showDialog).toHaveBeenCalledTimes(1));
  // Refused: the pair stays as it was ticked.
  await waitFor(() => expect(into('Salma')).toBeEnabled());

  salon.duplicates.mockRejectedValue(new ApiError('NETWORK'));
  await userEvent.press(into('Salma'));
  expect(await screen.findByText('Fiches fusionnées.')).toBeOnTheScreen();
  expect(salon.mergeClients.mock.calls).toEqual([
    ['Salma', 'Salma B'],
    ['Salma', 'Salma B'],
  ]);
  // Gone with every other pair of the deleted record, though the list could not be read again.
  expect(screen.queryByText(/^← Salma B/)).toBeNull();
  expect(screen.getByText(/en double · 1$/)).toBeOnTheScreen();
});

it('shows the list only once nothing can push it down any more', async () => {
  const salon = jest.mocked(standIn([aClient('Salma', 'Salma')]));
  let answer: (pairs: ClientDuplicate[]) => void = () => {};
  salon.duplicates.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await renderAsSalon(<ClientsScreen />);
  await waitFor(() => expect(salon.clients).toHaveBeenCalled());
  expect(screen.queryByRole('button', { name: 'Salma' })).toBeNull();

  await act(async () => answer([aPair('Rim', 'Rym')]));
  expect(await screen.findByRole('button', { name: 'Salma' })).toBeOnTheScreen();
  expect(screen.getByText(/en double · 1$/)).toBeOnTheScreen();
});

it('stays a book of plain cards when the salon’s records cannot be read', async () => {
  // A long list draws more rows by itself, also between two letters.
  jest.useFakeTimers();
  const { type } = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  standIn([aClient('a', 'Salma'), aClient('b', 'Rim')]);
  await renderAsSalon(<ClientsScreen />);
  await type(await screen.findByLabelText('Rechercher'), 'ri');
  expect(screen.getByRole('button', { name: 'Rim' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Salma' })).toBeNull();
  await type(screen.getByLabelText('Rechercher'), 'zz');
  expect(screen.getByText('Aucun client ne correspond à cette recherche.')).toBeOnTheScreen();
});

it('leads from an empty book to the diary', async () => {
  standIn([]);
  const go = jest.fn();
  await renderAsSalon(<ClientsScreen go={go} />);
  await userEvent.press(await screen.findByRole('button', { name: 'Ouvrir l’agenda' }));
  expect(go).toHaveBeenCalledWith('/pro/agenda');
  expect(screen.queryByLabelText('Rechercher')).toBeNull();
});

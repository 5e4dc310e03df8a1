import { screen, userEvent } from '@testing-library/react-native';

import type { ActionLogEntry } from '@/core/api/records';
import { ApiError } from '@/core/domain/errors';

import { renderAsSalon, standInSalon } from '../asSalon.fixture';
import { JournalScreen } from './JournalScreen';

afterEach(() => jest.restoreAllMocks());

const entries = (from: number, count: number): ActionLogEntry[] =>
  Array.from({ length: count }, (_, index) => ({
    id: from - index,
    action: 'member_added',
    details: { name: `Nadia ${from - index}` },
    at: '2026-05-04T10:00:00Z',
    actor: null,
  }));

it('continues after the last entry, and keeps what it shows when that fails', async () => {
  const actionLog = jest
    .fn()
    .mockResolvedValueOnce(entries(90, 50))
    .mockRejectedValueOnce(new ApiError('NETWORK'))
    .mockResolvedValueOnce(entries(40, 3));
  standInSalon({ actionLog });
  await renderAsSalon(<JournalScreen />);
  expect(await screen.findByText('Nadia 90 a rejoint l’équipe')).toBeOnTheScreen();

  await userEvent.press(screen.getByRole('button', { name: 'Plus ancien →' }));
  await userEvent.press(await screen.findByRole('button', { name: 'Réessayer' }));
  expect(screen.getByText('Nadia 90 a rejoint l’équipe')).toBeOnTheScreen();
  expect(actionLog.mock.calls).toEqual([[null], [41], [41]]);
  expect(screen.queryByRole('button', { name: 'Plus ancien →' })).toBeNull();
});

it('says that nothing happened yet only when it knows', async () => {
  const actionLog = jest.fn().mockRejectedValueOnce(new ApiError('NETWORK')).mockResolvedValue([]);
  standInSalon({ actionLog });
  const go = jest.fn();
  await renderAsSalon(<JournalScreen go={go} />);
  const retry = await screen.findByRole('button', { name: 'Réessayer' });
  expect(screen.queryByText('Rien n’est encore enregistré.')).toBeNull();
  await userEvent.press(retry);
  expect(await screen.findByText('Rien n’est encore enregistré.')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('link', { name: 'Équipe' }));
  expect(go).toHaveBeenCalledWith('/pro/equipe');
});

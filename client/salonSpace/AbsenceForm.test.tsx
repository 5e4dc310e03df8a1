import { screen, userEvent } from '@testing-library/react-native';

import { api } from '@/core/api/backend';
import { ApiError } from '@/core/domain/errors';
import { renderInApp } from '@/tests/support/renderInApp';

import { AbsenceForm } from './AbsenceForm';

it('shows the refusal of an absence beside its own day only', async () => {
  jest.spyOn(api.salon, 'absence').mockRejectedValue(new ApiError('SLOT_CONFLICT'));
  const form = await renderInApp(<AbsenceForm memberId="m" day="2026-05-04" />);
  await userEvent.press(screen.getByRole('button', { name: /Bloquer/ }));
  expect(await screen.findByText(/^Ce créneau est déjà/)).toBeOnTheScreen();
  await form.rerender(<AbsenceForm memberId="m" day="2026-05-05" />);
  expect(screen.queryByText(/^Ce créneau est déjà/)).toBeNull();
});

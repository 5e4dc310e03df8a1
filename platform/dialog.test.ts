import { Alert } from 'react-native';

import { showDialog } from './dialog';

it('asks again after an answer that came before anyone could read the question', async () => {
  jest.useFakeTimers();
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const press = (button: number) => alert.mock.lastCall?.[2]?.[button]?.onPress?.();
  const answer = showDialog({
    title: 'Terminer ?',
    buttons: [
      { label: 'Non', answer: 'no', kind: 'cancel' },
      { label: 'Oui', answer: 'yes' },
    ],
  });

  jest.advanceTimersByTime(300);
  press(1);
  expect(alert).toHaveBeenCalledTimes(2);
  jest.advanceTimersByTime(1500);
  press(0);
  expect(await answer).toBe('no');
  expect(alert).toHaveBeenCalledTimes(2);
});

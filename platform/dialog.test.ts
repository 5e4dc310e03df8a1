import { Alert } from 'react-native';

import { appState } from './appState';
import { showDialog } from './dialog';

const alert = jest.spyOn(Alert, 'alert').mockImplementation();
const titles = () => alert.mock.calls.map(([title]) => title);
const press = (button: number) => alert.mock.lastCall?.[2]?.[button]?.onPress?.();
const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);
const say = (title: string) =>
  showDialog({ title, buttons: [{ label: 'Fermer', answer: undefined, kind: 'cancel' }] });

beforeEach(() => {
  jest.useFakeTimers();
  alert.mockClear();
});

it('asks again after an answer that came before anyone could read the question', async () => {
  const answer = showDialog({
    title: 'Terminer ?',
    buttons: [
      { label: 'Non', answer: 'no', kind: 'cancel' },
      { label: 'Oui', answer: 'yes' },
    ],
  });

  await wait(300);
  press(1);
  expect(alert).toHaveBeenCalledTimes(2);
  await wait(1500);
  press(0);
  expect(await answer).toBe('no');
  expect(alert).toHaveBeenCalledTimes(2);
});

it('asks again once a newer dialog, which took the place of an older one, is answered', async () => {
  const older = say('older');
  await wait(1000);
  const newer = say('newer');
  await wait(0);
  alert.mock.calls[0]?.[3]?.onDismiss?.();
  await wait(1000);
  expect(titles()).toEqual(['older', 'newer']);
  press(0);
  await newer;
  await wait(1000);
  expect(titles()).toEqual(['older', 'newer', 'older']);
  alert.mock.lastCall?.[3]?.onDismiss?.();
  await older;
});

it('waits for the return of who is in another app', async () => {
  const follow = jest.spyOn(appState, 'subscribe');
  jest.spyOn(appState, 'current').mockReturnValueOnce('background');
  void say('refused');
  await wait(1000);
  expect(alert).not.toHaveBeenCalled();
  follow.mock.lastCall?.[0]('active');
  await wait(0);
  expect(titles()).toEqual(['refused']);
});

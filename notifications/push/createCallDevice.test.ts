import { createCallDevice } from './createCallDevice';

const turns = () => new Promise(setImmediate);

/** A service that answers only when it is let. */
function aDevice() {
  const told: string[] = [];
  let answer: (word?: unknown) => void = () => {};
  let changeToken: (token: string) => void = () => {};
  let isListening = false;
  const device = createCallDevice({
    phoneToken: async () => 'phone',
    onPhoneToken: (listener) => {
      changeToken = listener;
      isListening = true;
      return () => void (isListening = false);
    },
    register: (token, pushToken) => {
      told.push(`+${token} ${pushToken}`);
      return new Promise((resolve) => (answer = resolve));
    },
    unregister: async (token) => void told.push(`-${token}`),
  });
  const settle = async (word?: unknown) => {
    await turns();
    answer(word);
    await turns();
  };
  return {
    device,
    told,
    settle,
    changeToken: (token: string) => isListening && changeToken(token),
  };
}

it('removes a registration that was still under way at sign-out', async () => {
  const { device, told, settle, changeToken } = aDevice();
  void device.register('push');
  await turns();
  const removed = device.unregister();
  await turns();
  expect(told).toEqual(['+phone push']);
  await settle();
  await removed;
  changeToken('new');
  await settle();
  expect(told).toEqual(['+phone push', '-phone']);
});

it('registers the next user after the last one was removed', async () => {
  const { device, told, settle } = aDevice();
  void device.register('first');
  await settle();
  const removed = device.unregister();
  const next = device.register();
  await removed;
  await settle();
  expect(await next).toBe('registered');
  expect(told).toEqual(['+phone first', '-phone', '+phone null']);
});

it('remembers the push token, and follows a new phone token', async () => {
  const { device, told, settle, changeToken } = aDevice();
  const answers = [device.register('push')];
  await settle('removed');
  answers.push(device.register());
  await settle();
  changeToken('new');
  await settle();
  expect(await Promise.all(answers)).toEqual(['removed', 'registered']);
  expect(told).toEqual(['+phone push', '+phone push', '+new push']);
});

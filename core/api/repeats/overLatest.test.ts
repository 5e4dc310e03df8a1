import { forgetDoubts } from './inOneName';
import { overLatest } from './overLatest';

it('undoes nothing that an earlier write of the same record has stored', async () => {
  let stored = { price: 100, active: true };
  const change = (changes: Partial<typeof stored>, delay: number) =>
    overLatest(
      'service',
      async () => stored,
      async (latest) => {
        await new Promise((resolve) => setTimeout(resolve, delay));
        stored = { ...latest, ...changes };
      },
    );
  await Promise.all([change({ active: false }, 20), change({ price: 120 }, 0)]);
  expect(stored).toEqual({ price: 120, active: false });
});

it('goes on after a write that failed, and writes nothing for the next person', async () => {
  const write = jest.fn(async () => {});
  const refused = overLatest('card', () => Promise.reject(new Error('NETWORK')), write);
  await expect(refused).rejects.toThrow('NETWORK');
  await overLatest('card', async () => {}, write);
  expect(write).toHaveBeenCalledTimes(1);

  const late = overLatest('card', async () => forgetDoubts(), write);
  await expect(late).rejects.toThrow('AUTH_REQUIRED');
  expect(write).toHaveBeenCalledTimes(1);
});

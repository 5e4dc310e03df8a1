import { ApiError } from '@/core/domain/errors';

import { createOnce } from './createOnce';

it.each([
  ['arrived', true],
  ['did not arrive', false],
])('stores once what %s while the line was down', async (_, arrives) => {
  const rows: string[] = [];
  const line = { arrives, answers: false };
  const answer = () => {
    if (!line.answers) throw new ApiError('NETWORK');
  };
  const store = createOnce(
    async (title: string) => {
      if (line.arrives) rows.push(title);
      answer();
    },
    async (title) => {
      answer();
      return rows.includes(title);
    },
  );

  await expect(store('Boxe')).rejects.toThrow('NETWORK');
  Object.assign(line, { arrives: true, answers: true });
  await store('Boxe');
  expect(rows).toEqual(['Boxe']);
});

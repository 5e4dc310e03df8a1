import { ApiError } from '@/core/domain/errors';

import { createOnce } from './createOnce';

it.each([
  ['arrived', true],
  ['did not arrive', false],
])('proposes once what %s while the line was down', async (_, arrives) => {
  const rows = [{ title: 'Boxe', status: 'rejected' }];
  const line = { arrives, answers: false };
  const answer = () => {
    if (!line.answers) throw new ApiError('NETWORK');
  };
  const propose = createOnce<{ title: string }>({
    create: async (__, input) => {
      if (line.arrives) rows.push({ ...input, status: 'pending' });
      answer();
    },
    list: async () => {
      answer();
      return rows;
    },
  });

  await expect(propose('me', { title: 'Boxe' })).rejects.toThrow('NETWORK');
  Object.assign(line, { arrives: true, answers: true });
  await propose('me', { title: 'Boxe' });
  expect(rows).toHaveLength(2);
});

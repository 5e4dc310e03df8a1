import { waitFor } from '@testing-library/react-native';

import { renderInApp } from '@/tests/support/renderInApp';

import { MovedCover } from './MovedCover';

it('covers the cards when one more arrives, and not for long', async () => {
  const { rerender, toJSON } = await renderInApp(<MovedCover cards="a" />);
  const open = toJSON();
  await rerender(<MovedCover cards="urgent,a" />);
  expect(toJSON()).not.toEqual(open);
  await waitFor(() => expect(toJSON()).toEqual(open), { timeout: 3000 });
});

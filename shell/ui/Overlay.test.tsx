import { act, screen } from '@testing-library/react-native';

import { renderInApp } from '@/tests/support/renderInApp';

import { T } from '.';
import { Overlay } from './Overlay';

let mockGo: (path: string) => void;
jest.mock('expo-router', () => {
  const { useState } = jest.requireActual<typeof import('react')>('react');
  return {
    usePathname: function usePathname() {
      const [path, setPath] = useState('/booking/1');
      mockGo = setPath;
      return path;
    },
  };
});

it('gives way to a screen that opens above its own, and comes back with it', async () => {
  await renderInApp(
    <Overlay label="Photo" onClose={() => {}}>
      <T>Photo</T>
    </Overlay>,
  );
  const isShownOn = async (path: string) => {
    await act(async () => mockGo(path));
    return screen.queryByText('Photo') !== null;
  };
  expect(await isShownOn('/booking/1')).toBe(true);
  expect(await isShownOn('/call/1')).toBe(false);
  expect(await isShownOn('/booking/1')).toBe(true);
});

import { screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { T } from '@/shell/ui';
import { useSideEdge } from '@/shell/ui/useSideEdge';
import { renderInApp } from '@/tests/support/renderInApp';

import { BetweenBars } from './BetweenBars';
import type { ProSpaceState } from './useProSpace';

const SideEdge = () => <T>{useSideEdge()}</T>;

it('leaves it to the screen to keep clear of what is beside it on a phone held sideways', async () => {
  const space = { isBare: false, showsTabs: true, front: 'screen' } as ProSpaceState;
  await renderInApp(
    <SafeAreaInsetsContext value={{ top: 0, bottom: 21, left: 0, right: 48 }}>
      <BetweenBars space={space}>
        <SideEdge />
      </BetweenBars>
    </SafeAreaInsetsContext>,
  );
  expect(screen.getByText('48')).toBeTruthy();
});

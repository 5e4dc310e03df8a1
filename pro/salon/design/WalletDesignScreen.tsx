import { Screen } from '@/shell/ui';

import { WalletThemePicker } from './WalletThemePicker';

export const WalletDesignScreen = () => (
  <Screen>
    <WalletThemePicker />
  </Screen>
);

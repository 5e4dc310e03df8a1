import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen, userEvent } from '@testing-library/react-native';

import { AuthContext } from '@/account/session';
import { ZoneProvider } from '@/market/place/ZoneProvider';
import { renderInApp } from '@/tests/support/renderInApp';

import { OriginBar } from './OriginBar';

jest.mock('@/platform/phoneLocation');

it('takes the position back at once', async () => {
  await AsyncStorage.setItem('app.point', '{"latitude":31.6,"longitude":-8,"source":"gps"}');
  await renderInApp(
    <AuthContext value={{ profile: null } as AuthContext}>
      <ZoneProvider>
        <OriginBar />
      </ZoneProvider>
    </AuthContext>,
  );
  await userEvent.press(await screen.findByText('Changer le lieu'));
  await userEvent.press(screen.getByText('Retirer la position'));
  expect(screen.getByText(/^Classés par avis Kavo/)).toBeOnTheScreen();
  expect(await AsyncStorage.getItem('app.point')).toBeNull();
});

import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';

import { AuthContext } from '@/account/session';
import { phoneLocation } from '@/platform/phoneLocation';
import { Screen } from '@/shell/ui';
import { renderInApp } from '@/tests/support/renderInApp';

import { LocationPicker, type LocationPickerProps, type PickerPoint } from './LocationPicker';

jest.mock('@/platform/phoneLocation');
const phone = jest.mocked(phoneLocation);

const start = { latitude: 31.63, longitude: -8 };

function Form(props: Partial<LocationPickerProps>) {
  const [value, setValue] = useState<PickerPoint | null>(null);
  const onChange: LocationPickerProps['onChange'] = (point, zone) => {
    setValue(point);
    props.onChange?.(point, zone);
  };
  return <LocationPicker start={start} zones={[]} {...props} value={value} onChange={onChange} />;
}

const show = (props: Partial<LocationPickerProps>) =>
  renderInApp(
    <AuthContext value={{ profile: null } as AuthContext}>
      <Form {...props} />
    </AuthContext>,
  );

const at = (pageX: number, pageY: number) => ({
  nativeEvent: { identifier: '1', pageX, pageY, touches: [] },
});
async function drag(dx: number, dy: number) {
  const map = screen.getByLabelText(/^Déplacez la carte/);
  await fireEvent(map, 'responderGrant', at(100, 100));
  await fireEvent(map, 'responderMove', at(100 + dx / 2, 100 + dy / 2));
  await fireEvent(map, 'responderRelease', at(100 + dx, 100 + dy));
}

afterEach(() => jest.useRealTimers());

it('moves the point under the pin, and takes a tap for none', async () => {
  const onChange = jest.fn<void, [PickerPoint | null, unknown]>();
  await show({ onChange });
  await drag(1, 0);
  expect(onChange).not.toHaveBeenCalled();

  // To the right and down: what comes under the pin lies west and north.
  await drag(60, 60);
  const [point, zone] = onChange.mock.lastCall ?? [];
  expect(point?.longitude).toBeLessThan(start.longitude);
  expect(point?.latitude).toBeGreaterThan(start.latitude);
  expect([point?.accuracy_m, zone]).toEqual([null, null]);

  await userEvent.press(screen.getByText('Retirer la position'));
  expect(onChange).toHaveBeenLastCalledWith(null, null);
});

it('keeps the page still under the finger', async () => {
  await renderInApp(
    <AuthContext value={{ profile: null } as AuthContext}>
      <Screen>
        <Form />
      </Screen>
    </AuthContext>,
  );
  const map = screen.getByLabelText(/^Déplacez la carte/);
  const canScroll = () => {
    let page = map.parent;
    while (page && page.type !== 'RCTScrollView') page = page.parent;
    return page?.props.scrollEnabled;
  };
  // Android's page goes by the answer, iOS's by its own setting.
  let answer: unknown;
  await act(() => (answer = map.props.onResponderGrant(at(100, 100))));
  expect([answer, canScroll()]).toEqual([true, false]);
  await fireEvent(map, 'responderRelease', at(100, 160));
  expect(canScroll()).toBe(true);
});

it('reads one address after several moves, and none for a removed point', async () => {
  jest.useFakeTimers();
  phone.readAddress.mockResolvedValue({ street: 'Rue Yougoslavie', streetNumber: '12' });
  const onAddress = jest.fn();
  await show({ onAddress });
  const rest = () => act(() => jest.advanceTimersByTimeAsync(600));

  await drag(50, 0);
  await drag(50, 0);
  await rest();
  expect(phone.readAddress).toHaveBeenCalledTimes(1);
  expect(onAddress.mock.calls).toEqual([['12 Rue Yougoslavie']]);

  await drag(50, 0);
  await fireEvent.press(screen.getByText('Retirer la position'));
  await rest();
  expect(onAddress).toHaveBeenCalledTimes(1);
});

it('leaves the map to those who refuse their position', async () => {
  phone.allow.mockResolvedValue(false);
  const onChange = jest.fn();
  await show({ layout: 'v4', autoStart: 'here', onChange });
  expect(screen.getByRole('alert')).toHaveTextContent(/^Localisation refusée/);
  await drag(50, 0);
  expect(onChange).toHaveBeenCalledTimes(1);
});

it('shows the point that the form has by now', async () => {
  const onChange = jest.fn<void, [PickerPoint | null, unknown]>();
  const picker = (latitude: number) => (
    <LocationPicker
      zones={[]}
      value={{ latitude, longitude: -8, accuracy_m: null }}
      onChange={onChange}
    />
  );
  const inApp = (latitude: number) => (
    <AuthContext value={{ profile: null } as AuthContext}>{picker(latitude)}</AuthContext>
  );
  const app = await renderInApp(inApp(31.63));
  await app.rerender(inApp(34.02));
  await drag(10, 0);
  expect(onChange.mock.lastCall?.[0]?.latitude).toBeCloseTo(34.02);
});

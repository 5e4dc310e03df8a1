import { act, screen, userEvent } from '@testing-library/react-native';

import { AuthContext } from '@/account/session';
import { api, rawApi, service, setDemoUser } from '@/core/api/backend';
import { DEMO_IDS } from '@/core/demo/seed/demoAccounts';
import { ApiError } from '@/core/domain/errors';
import { phoneLocation } from '@/platform/phoneLocation';
import { ZoneContext } from '@/market/place/ZoneContext';
import { renderInApp } from '@/tests/support/renderInApp';

import { EditAddressScreen, type EditAddressParams } from './EditAddressScreen';

const mockRouter = { canGoBack: () => true, back: jest.fn() };
jest.mock('expo-router', () => ({ useRouter: () => mockRouter, Stack: { Screen: () => null } }));
jest.mock('@/platform/phoneLocation');

const user = userEvent.setup({ advanceTimers: (ms) => jest.advanceTimersByTime(ms) });
const press = (name: string) => user.press(screen.getByRole('button', { name }));
const type = (label: string, text: string) => user.type(screen.getByLabelText(label), text);

const show = (params: EditAddressParams, locale?: 'en') =>
  renderInApp(
    <AuthContext value={{ profile: {} } as AuthContext}>
      <EditAddressScreen {...params} />
    </AuthContext>,
    { locale },
  );

beforeEach(() => {
  jest.useFakeTimers();
  setDemoUser(DEMO_IDS.customer);
});
afterEach(() => jest.useRealTimers());

it('says what is missing, saves once, and reads the details back in another language', async () => {
  const before = await api.customer.listAddresses();
  const form = await show({ label: 'B'.repeat(50) });
  await screen.findByRole('radio', { name: 'Médina' });

  await press('Confirmer ce lieu');
  expect(screen.getByText('Choisissez une zone')).toBeTruthy();
  expect(screen.getByText('Adresse trop courte')).toBeTruthy();

  await user.press(screen.getByRole('radio', { name: 'Médina' }));
  await type('Rue, numéro et bâtiment', '3 derb Dabachi');
  await type('Étage', '3');
  await type('Porte ou appartement', '12');
  await press('Confirmer ce lieu');
  await act(() => jest.runOnlyPendingTimersAsync());
  expect(mockRouter.back).toHaveBeenCalledTimes(1);

  const known = before.map(({ id }) => id);
  const added = (await api.customer.listAddresses()).filter(({ id }) => !known.includes(id));
  expect(added).toMatchObject([
    { label: 'B'.repeat(40), details: 'Étage : 3 · Porte : 12', is_default: false, latitude: null },
  ]);

  await form.unmount();
  await show({ id: added[0]?.id }, 'en');
  expect(await screen.findByLabelText('Floor')).toHaveDisplayValue('3');
  await press('Confirm this place');
  await act(() => jest.runOnlyPendingTimersAsync());
  const saved = (await api.customer.listAddresses()).find(({ id }) => id === added[0]?.id);
  expect(saved?.details).toBe('Floor : 3 · Door : 12');
});

it('takes the street and zone from the phone’s position, until the client writes the street', async () => {
  const phone = jest.mocked(phoneLocation);
  phone.allow.mockResolvedValue(true);
  phone.readAddress.mockResolvedValue({ street: 'Rue Yougoslavie', streetNumber: '12' });
  const [gueliz] = await api.listZones();
  const at = { latitude: gueliz?.center_latitude ?? 0, longitude: gueliz?.center_longitude ?? 0 };
  phone.current.mockResolvedValue({ ...at, accuracy_m: 8 });

  await show({ pick: 'here' });
  const street = await screen.findByLabelText('Rue, numéro et bâtiment');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(street).toHaveDisplayValue('12 Rue Yougoslavie');
  expect(screen.getByText(`Quartier détecté : ${gueliz?.name}`)).toBeTruthy();
  expect(screen.getByRole('radio', { name: gueliz?.name, checked: true })).toBeTruthy();

  await type('Rue, numéro et bâtiment', ' bis');
  await press('Utiliser ma position');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(street).toHaveDisplayValue('12 Rue Yougoslavie bis');
});

it('changes what was edited here, and nothing that another phone has stored since', async () => {
  const [home] = await api.customer.listAddresses();
  await show({ id: home?.id });
  const name = await screen.findByLabelText('Nom de l’adresse');
  const street = '7 avenue Mohammed V';
  await api.customer.saveAddress({ ...home!, line1: street });
  await user.clear(name);
  await user.type(name, 'Chez moi');
  await press('Confirmer ce lieu');
  await act(() => jest.runOnlyPendingTimersAsync());
  const saved = (await api.customer.listAddresses()).find(({ id }) => id === home?.id);
  expect(saved).toMatchObject({ label: 'Chez moi', line1: street });
});

it('shows a place that was moved on another phone before it takes over what was typed here', async () => {
  const [home] = await api.customer.listAddresses();
  await show({ id: home?.id });
  await screen.findByLabelText('Étage');
  const line1 = '9 rue de la Liberté';
  await api.customer.saveAddress({ ...home!, line1 });
  const saved = async () =>
    (await api.customer.listAddresses()).find(({ id }) => id === home?.id)?.details;
  await type('Étage', '4');
  await press('Confirmer ce lieu');
  expect(await screen.findByText('Vérifiez les informations saisies.')).toBeOnTheScreen();
  expect(await screen.findByDisplayValue(line1)).toBeOnTheScreen();
  expect(await saved()).toBe(home?.details);
  await press('Confirmer ce lieu');
  await act(() => jest.runOnlyPendingTimersAsync());
  expect(await saved()).toMatch(/Étage : .*4/);
});

it('stores a name that is typed back after its first change got no answer', async () => {
  const [home] = await api.customer.listAddresses();
  const { saveAddress, listAddresses } = service.customer;
  await show({ id: home?.id });
  const lost = new ApiError('NETWORK');
  const name = await screen.findByLabelText('Nom de l’adresse');
  jest
    .spyOn(service.customer, 'saveAddress')
    .mockImplementationOnce(async (input) => {
      await saveAddress(input);
      jest.spyOn(service.customer, 'listAddresses').mockRejectedValue(lost);
      throw lost;
    })
    .mockRejectedValueOnce(lost);
  await user.type(name, 's');
  await press('Confirmer ce lieu');
  await screen.findByText(/^Connexion impossible/);
  await user.type(name, '{Backspace}');
  jest.mocked(service.customer.listAddresses).mockImplementation(listAddresses);
  await press('Confirmer ce lieu');
  await act(() => jest.runOnlyPendingTimersAsync());
  const saved = (await listAddresses()).find(({ id }) => id === home?.id);
  expect(saved?.label).toBe(home?.label);
});

it('keeps the zone of a new address when the client is found elsewhere', async () => {
  const [first, second] = await api.listZones();
  const form = (zoneId?: string) => (
    <AuthContext value={{ profile: {} } as AuthContext}>
      <ZoneContext value={{ zoneId } as ZoneContext}>
        <EditAddressScreen />
      </ZoneContext>
    </AuthContext>
  );
  const app = await renderInApp(form(first?.id));
  await screen.findByRole('radio', { name: first?.name, checked: true });
  await app.rerender(form(second?.id));
  expect(screen.getByRole('radio', { name: first?.name, checked: true })).toBeOnTheScreen();
});

it('does not ask for ever for zones that cannot be read', async () => {
  const read = jest.spyOn(rawApi, 'listZones').mockRejectedValue(new ApiError('NETWORK'));
  await show({});
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByRole('button', { name: 'Utiliser ma position' })).toBeOnTheScreen();
  const tries = read.mock.calls.length;
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(read).toHaveBeenCalledTimes(tries);
  read.mockRestore();
});

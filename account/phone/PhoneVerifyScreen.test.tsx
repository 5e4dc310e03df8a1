import { act, screen, userEvent } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { AuthContext } from '@/account/session';
import { renderInApp } from '@/tests/support/renderInApp';

import { PhoneVerifyScreen } from './PhoneVerifyScreen';

/** What the service answers, by procedure or function. */
const mockAnswers: Record<string, unknown> = {};
const mockAsked: string[] = [];
jest.mock('@/core/api/backend', () => ({
  isSupabaseConfigured: true,
  api: {},
  supabase: {
    rpc: async (name: string) => {
      mockAsked.push(name);
      return { data: mockAnswers[name], error: null };
    },
    functions: {
      invoke: async (name: string) => {
        const body = mockAnswers[name];
        return { error: body ? { context: { json: async () => body } } : null };
      },
    },
  },
}));
jest.mock('expo-router', () => ({ useRouter: () => ({}), Stack: { Screen: () => null } }));

const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
const user = userEvent.setup({ advanceTimers: (ms) => jest.advanceTimersByTime(ms) });
const press = async (name: string) => {
  // The next step takes no press until it has been seen.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await user.press(screen.getByRole('button', { name }));
  await act(() => jest.advanceTimersByTimeAsync(0));
};
const ways = { enabled: true, has_phone: true, whatsapp: true, sms: true, sms_available: true };

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-05-04T09:00:00Z') });
  mockAsked.length = 0;
  mockAnswers.phone_verify_status = ways;
  opened.mockClear();
});
afterEach(() => jest.useRealTimers());

const show = async () => {
  await renderInApp(
    <AuthContext value={{ profile: { id: 'me', role: 'customer' }, isDemo: false } as AuthContext}>
      <PhoneVerifyScreen />
    </AuthContext>,
  );
  await screen.findByRole('button', { name: 'Recevoir un code par SMS' });
};

it('asks once more about a late WhatsApp message before calling its code expired', async () => {
  mockAnswers.phone_verify_start_whatsapp = {
    code: '123456',
    wa_link: 'https://wa.me/212600000000?text=KAVO%20123456',
    expires_at: '2026-05-04T09:30:00Z',
  };
  await show();
  await press('Vérifier par WhatsApp');
  expect(opened).toHaveBeenCalledWith('https://wa.me/212600000000?text=KAVO%20123456');
  expect(screen.getByText('KAVO 123456')).toBeTruthy();

  await act(() => jest.advanceTimersByTimeAsync(11 * 60_000));
  expect(screen.getByText('Ce code a expiré. Demandez-en un nouveau.')).toBeTruthy();

  // The app slept while the message was sent.
  await press('Nouveau code');
  jest.setSystemTime(Date.now() + 20 * 60_000);
  mockAnswers.phone_verify_status = { ...ways, verified: true };
  await act(() => jest.advanceTimersByTimeAsync(4000));
  expect(screen.getByText('Numéro vérifié')).toBeTruthy();
  const asked = mockAsked.length;
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(mockAsked).toHaveLength(asked);
});

it('takes a pasted SMS code, counts the attempts, and offers WhatsApp when no SMS can go', async () => {
  mockAnswers.phone_verify_check_sms = { verified: false, attempts_left: 0 };
  await show();
  await press('Recevoir un code par SMS');
  await user.paste(screen.getByLabelText('Code à 6 chiffres'), '١٢٣ 456');
  expect(screen.getByLabelText('Code à 6 chiffres')).toHaveDisplayValue('123456');
  await press('Vérifier');
  expect(screen.getByText('Ce code a expiré. Demandez un nouveau code.')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Vérifier' })).toBeDisabled();

  mockAnswers['phone-sms'] = { error: 'NUMBER_DAY_LIMIT' };
  await press('Renvoyer un code');
  expect(screen.getByText(/^Trois SMS par jour/)).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Vérifier par WhatsApp' })).toBeEnabled();
});

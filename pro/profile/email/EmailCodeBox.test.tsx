import { screen, userEvent, waitFor } from '@testing-library/react-native';

import { AuthContext } from '@/account/session';
import type { Profile } from '@/core/api/records';
import { renderInApp } from '@/tests/support/renderInApp';

import { EmailCodeBox } from './EmailCodeBox';
import { emailCodeNeeded } from './emailCodeNeeded';

const mockSend = jest.fn();
const mockCheck = jest.fn();
const mockMark = jest.fn();
jest.mock('@/core/api/backend', () => ({
  ...jest.requireActual<object>('@/core/api/backend'),
  supabase: {
    auth: {
      signInWithOtp: (given: unknown): unknown => mockSend(given),
      verifyOtp: (given: unknown): unknown => mockCheck(given),
    },
    rpc: (name: string): unknown => mockMark(name),
  },
}));

const fine = { error: null };
const wrong = { error: { message: 'Token has expired or is invalid', code: 'otp_expired' } };
const lost = { error: { message: 'Failed to fetch' } };
const email = 'amal@kavo.example';
const onVerified = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  mockSend.mockResolvedValue(fine);
  mockCheck.mockResolvedValue(fine);
  mockMark.mockResolvedValue(fine);
});

async function openWithCode(typed: string) {
  const account = { profile: { email }, refreshProfile: async () => {} } as AuthContext;
  await renderInApp(
    <AuthContext value={account}>
      <EmailCodeBox embedded onVerified={onVerified} />
    </AuthContext>,
  );
  expect(screen.queryByLabelText('Code à 6 chiffres')).toBeNull();
  await press('Recevoir le code');
  await userEvent.type(await screen.findByLabelText('Code à 6 chiffres'), typed);
}

const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

it('takes a code in Arabic digits, and does not ask for it again when only the rest failed', async () => {
  mockMark.mockResolvedValueOnce(lost).mockResolvedValueOnce(lost);
  await openWithCode('١٢٣ ٤٥٦');
  expect(mockSend).toHaveBeenCalledWith({ email, options: { shouldCreateUser: false } });
  await press('Valider');
  expect(await screen.findByText(/^Impossible pour le moment/)).toBeOnTheScreen();
  expect(onVerified).not.toHaveBeenCalled();
  await press('Valider');
  await waitFor(() => expect(onVerified).toHaveBeenCalledTimes(1));
  expect(mockCheck.mock.calls).toEqual([[{ email, token: '123456', type: 'email' }]]);
});

it('says that a code was sent though the answer was lost, and the next one has to wait', async () => {
  mockSend.mockResolvedValueOnce(lost).mockResolvedValueOnce({ error: { status: 429 } });
  await openWithCode('');
  expect(await screen.findByText(/^Un code vient d’être envoyé/)).toBeOnTheScreen();
  expect(mockSend).toHaveBeenCalledTimes(2);
});

it('checks five times for each code, and does not call a lost connection a wrong code', async () => {
  mockCheck.mockResolvedValueOnce(lost);
  mockCheck.mockResolvedValue(wrong);
  await openWithCode('111111');
  await press('Valider');
  expect(await screen.findByText(/^Impossible pour le moment/)).toBeOnTheScreen();
  for (let check = 2; check <= 5; check += 1) {
    await press('Valider');
    await waitFor(() => expect(mockCheck).toHaveBeenCalledTimes(check));
    expect(await screen.findByText(/^Code incorrect ou expiré/)).toBeOnTheScreen();
  }
  await press('Valider');
  expect(await screen.findByText(/^Trop d’essais/)).toBeOnTheScreen();
  expect(mockCheck).toHaveBeenCalledTimes(5);

  await press('Recevoir un nouveau code');
  expect(await screen.findByText(/^Un code vient d’être envoyé/)).toBeOnTheScreen();
  await press('Valider');
  await waitFor(() => expect(mockCheck).toHaveBeenCalledTimes(6));
});

it.each([
  [{ role: 'professional', email, email_verified_at: null }, true],
  [{ role: 'professional', email, email_verified_at: '2026-05-04T09:00:00Z' }, false],
  [{ role: 'professional', email: null, email_verified_at: null }, false],
  [{ role: 'customer', email, email_verified_at: null }, false],
])('%j needs a code: %s', (profile, isNeeded) => {
  expect(emailCodeNeeded(profile as Profile)).toBe(isNeeded);
});

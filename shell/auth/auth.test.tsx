import { fireEvent, screen, userEvent } from '@testing-library/react-native';

import { AuthContext } from '@/account/session';
import { ApiError } from '@/core/domain/errors';
import { PHONE_LOGIN_DOMAIN } from '@/core/domain/phoneLogin';
import { renderInApp } from '@/tests/support/renderInApp';

import { ForgotPassword } from './ForgotPassword';
import { ResetPassword } from './ResetPassword';
import { SignIn } from './SignIn';
import { SignUp } from './SignUp';

const mockUpdateUser = jest.fn();
jest.mock('@/core/api/backend', () => ({
  supabase: { auth: { updateUser: (changes: unknown) => mockUpdateUser(changes) } },
}));
jest.mock('expo-router', () => ({
  router: { push: jest.fn(), replace: jest.fn() },
  Stack: { Screen: () => null },
}));

const account = {
  ready: true,
  isDemo: false,
  profile: null,
  passwordRecovery: false,
  resetLink: null,
  signIn: jest.fn(async () => {}),
  signUp: jest.fn(async () => false),
  signOut: jest.fn(async () => {}),
  resetPassword: jest.fn(async () => {}),
  refreshProfile: jest.fn(async () => {}),
  openResetLink: jest.fn(() => () => {}),
};

const open = (page: React.ReactElement, changes: object = {}) =>
  renderInApp(<AuthContext value={{ ...account, ...changes }}>{page}</AuthContext>);

const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);
const press = (name: string) => userEvent.press(screen.getByRole('button', { name }));

beforeEach(() => jest.clearAllMocks());

describe('SignIn', () => {
  it.each([
    ['0612 34 56 78', `212612345678@${PHONE_LOGIN_DOMAIN}`],
    ['00212 6-12-34-56-78', `212612345678@${PHONE_LOGIN_DOMAIN}`],
    [' Salma@Example.com ', 'salma@example.com'],
  ])('signs %s in', async (typed, email) => {
    await open(<SignIn />);
    await type('Téléphone ou e-mail', typed);
    await type('Mot de passe', ' secret ');
    await press('Se connecter');
    expect(account.signIn).toHaveBeenCalledWith(email, ' secret ');
  });

  it('names every field that is wrong, and sends nothing', async () => {
    await open(<SignIn />);
    await type('Téléphone ou e-mail', '1234');
    await press('Se connecter');
    expect(screen.getByText('Numéro ou e-mail invalide')).toBeOnTheScreen();
    expect(screen.getByText('Champ obligatoire')).toBeOnTheScreen();
    expect(account.signIn).not.toHaveBeenCalled();
  });

  it('sends once, however often the submit key is pressed, and says what failed', async () => {
    let refuse: (reason: unknown) => void = () => {};
    const signIn = jest.fn(() => new Promise<void>((_, reject) => (refuse = reject)));
    await open(<SignIn />, { signIn, isDemo: true });
    const password = screen.getByLabelText('Mot de passe');
    await fireEvent(password, 'submitEditing');
    await fireEvent(password, 'submitEditing');
    expect(signIn).toHaveBeenCalledTimes(1);

    refuse(new ApiError('INVALID_CREDENTIALS'));
    expect(await screen.findByRole('alert')).toBeOnTheScreen();
    await press('Se connecter');
    expect(signIn).toHaveBeenCalledTimes(2);
  });
});

it('signs up with the chosen method alone, and waits for the e-mail to be confirmed', async () => {
  const signUp = jest.fn(async () => true);
  await open(<SignUp />, { signUp });
  await type('Prénom', 'Salma');
  await type('Nom', 'Idrissi');
  await type('Téléphone', '0612345678');
  await type('Mot de passe', '1234567');
  await press('Créer un compte');
  expect(signUp).not.toHaveBeenCalled();

  await userEvent.press(screen.getByRole('radio', { name: 'Mon e-mail' }));
  await type('Adresse e-mail', 'Salma@example.com');
  await type('Mot de passe', '12345678');
  await press('Créer un compte');
  expect(signUp).toHaveBeenCalledWith({
    method: 'email',
    first_name: 'Salma',
    last_name: 'Idrissi',
    email: 'salma@example.com',
    phone: '',
    password: '12345678',
  });
  expect(await screen.findByText(/^Compte créé\./)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Prénom')).toBeNull();
});

it('sends a reset link to an address, never for a phone number', async () => {
  await open(<ForgotPassword />);
  await type('Adresse e-mail', '٠٦١٢٣٤٥٦٧٨');
  await press('Envoyer le lien');
  expect(screen.getByText(/créé avec un numéro de téléphone.*\S@\S/)).toBeOnTheScreen();
  expect(account.resetPassword).not.toHaveBeenCalled();

  await type('Adresse e-mail', ' Salma@example.com');
  await press('Envoyer le lien');
  expect(account.resetPassword).toHaveBeenCalledWith('salma@example.com');
  expect(await screen.findByText(/^Si un compte existe/)).toBeOnTheScreen();
});

describe('ResetPassword', () => {
  const profile = { role: 'customer', email: 'salma@example.com' };
  const recovering = { passwordRecovery: true, profile };

  it.each([
    ['nobody is recovering', { passwordRecovery: false }],
    ['the account is a professional’s', { profile: { role: 'professional' } }],
  ])('says that the link has expired when %s', async (_, changes) => {
    await open(<ResetPassword />, { ...recovering, ...changes });
    expect(screen.getByText(/^Ce lien est invalide/)).toBeOnTheScreen();
  });

  it('lets somebody who is signed in choose before another account opens', async () => {
    const resetLink = { follow: jest.fn(), ignore: jest.fn() };
    await open(<ResetPassword />, { ...recovering, resetLink });
    expect(screen.queryByLabelText('Mot de passe')).toBeNull();
    await press('Annuler');
    expect(resetLink.ignore).toHaveBeenCalledTimes(1);
    expect(resetLink.follow).not.toHaveBeenCalled();
    await press('Continuer');
    expect(resetLink.follow).toHaveBeenCalledTimes(1);
  });

  it('saves a password typed twice, and keeps the form after a refusal', async () => {
    await open(<ResetPassword />, recovering);
    expect(screen.getByText(/salma@example\.com$/)).toBeOnTheScreen();
    const save = async (password: string, confirmation: string) => {
      await type('Mot de passe', password);
      await type('Confirmez le mot de passe', confirmation);
      await press('Enregistrer le mot de passe');
    };
    await save('12345678', '87654321');
    expect(screen.getByText('Les mots de passe ne correspondent pas.')).toBeOnTheScreen();
    expect(mockUpdateUser).not.toHaveBeenCalled();

    mockUpdateUser.mockResolvedValueOnce({ error: new ApiError('SAME_PASSWORD') });
    await save('12345678', '12345678');
    expect(await screen.findByRole('alert')).toBeOnTheScreen();

    mockUpdateUser.mockResolvedValueOnce({ error: null });
    await save('new password', 'new password');
    expect(mockUpdateUser).toHaveBeenLastCalledWith({ password: 'new password' });
    expect(await screen.findByText('Votre mot de passe a été modifié.')).toBeOnTheScreen();
  });
});

/*
 * Checks phone sign-up and number verification against a fake backend, with no network. `aBackend`
 * builds a client whose answers each test chooses, and the tests look at both the result and the
 * calls that reached the client. Much of the table data is malformed on purpose, to pin down what
 * happens when the backend answers something unexpected.
 */
import { ApiError } from '@/core/domain/errors';
import { PHONE_LOGIN_DOMAIN } from '@/core/domain/phoneLogin';
import {
  canVerifyPhone,
  hasAlertChannel,
  phoneSignUp,
  phoneVerifyCheckSms,
  phoneVerifySendSms,
  phoneVerifyStartWhatsapp,
  phoneVerifyStatus,
  smsRetryAfter,
} from '@/core/domain/phoneVerification';
import { settings } from '@/core/domain/settings';

/**
 * What a successful call resolves to: failures come back in `error` and are not thrown.
 */
const ok = { data: null, error: null };

/**
 * `refusal` reaches only the function calls and `answer` only the rpc calls, while signing in
 * succeeds until a test replaces it.
 */
function aBackend({ answer = null as unknown, refusal = null as unknown } = {}) {
  return {
    functions: { invoke: jest.fn(async () => ({ data: null, error: refusal })) },
    rpc: jest.fn(async () => ({ data: answer, error: null })),
    auth: { signInWithPassword: jest.fn(async () => ok) },
  };
}

/** As the hosted client reports an answer that is not a success. */
const refusedWith = (body: string) => ({
  name: 'FunctionsHttpError',
  context: { json: async () => JSON.parse(body) as unknown },
});
/**
 * The name alone tells this apart from a refusal: no answer came, so the context has no body to
 * read.
 */
const unreachable = { name: 'FunctionsFetchError', context: {} };

const request = { phone: '0612345678', password: 'longenough', accountType: 'customer' };

it('opens a phone account and signs in to it', async () => {
  const client = aBackend();
  await phoneSignUp(client, request);
  expect(client.functions.invoke).toHaveBeenCalledWith('phone-signup', {
    body: {
      phone: '+212612345678',
      password: 'longenough',
      account_type: 'customer',
      first_name: '',
      last_name: '',
    },
  });
  // The function receives the international number, but the sign-in uses the address built from
  // the same digits.
  expect(client.auth.signInWithPassword).toHaveBeenCalledWith({
    email: `212612345678@${PHONE_LOGIN_DOMAIN}`,
    password: 'longenough',
  });
});

// Both failures leave open whether an earlier attempt already created the account.
it.each([
  [refusedWith('{"error":"PHONE_TAKEN"}'), 'PHONE_TAKEN'],
  [unreachable, 'NETWORK'],
])('signs in where the first answer was lost (%#), and nobody else', async (refusal, code) => {
  const client = aBackend({ refusal });
  // With the right password the sign-up resolves despite the refusal.
  await phoneSignUp(client, request);
  const wrong = { data: null, error: { message: 'Invalid login credentials' } };
  // From here on the password is wrong, and the error must carry the sign-up's code, not the one
  // of the failed sign-in.
  client.auth.signInWithPassword.mockResolvedValue(wrong as never);
  await expect(phoneSignUp(client, request)).rejects.toMatchObject({ code });
});

// An unknown code, a body that is not JSON and a JSON null all end as UNKNOWN, and none of them
// hints at an existing account.
it.each([
  [refusedWith('{"error":"SOMETHING_ELSE"}'), 'UNKNOWN'],
  [refusedWith('<html>'), 'UNKNOWN'],
  [refusedWith('null'), 'UNKNOWN'],
])('a refused sign-up never signs in (%#: %s)', async (refusal, code) => {
  const client = aBackend({ refusal });
  await expect(phoneSignUp(client, request)).rejects.toMatchObject({ name: 'ApiError', code });
  expect(client.auth.signInWithPassword).not.toHaveBeenCalled();
});

// 42.2 seconds are rounded up to 43 so that nobody retries too early. A wait of 0 is no wait, and
// one sent with an unknown code is ignored.
it.each([
  ['{"error":"OFF"}', 'SMS_OFF', null],
  ['{"error":"WAIT","retry_after":42.2}', 'WAIT', 43],
  ['{"error":"WAIT","retry_after":0}', 'WAIT', null],
  ['{"error":"NEW_CODE","retry_after":5}', 'UNKNOWN', null],
])('an SMS refused with %s gives %s, to retry after %s s', async (body, code, seconds) => {
  const client = aBackend({ refusal: refusedWith(body) });
  const error: unknown = await phoneVerifySendSms(client, 'de').catch((e: unknown) => e);
  expect(error).toMatchObject({ code });
  expect(smsRetryAfter(error)).toBe(seconds);
  // "de" is not among the supported locales here, so French is requested instead.
  expect(client.functions.invoke).toHaveBeenCalledWith('phone-sms', { body: { lang: 'fr' } });
});

it('trusts only a WhatsApp link of the expected shape', async () => {
  const host = settings.hosts.whatsappChat;
  const good = { code: '123456', wa_link: `https://${host}/212612345678?text=KAVO%20123456` };
  const started = await phoneVerifyStartWhatsapp(aBackend({ answer: good }));
  expect(started).toMatchObject({ verified: false, code: '123456', wa_link: good.wa_link });

  // Each change spoils one thing: the code's length, the host, the word before the code, the
  // number of digits at the end, or the type of the link.
  for (const change of [
    { code: '12345' },
    { wa_link: 'https://evil.example/212612345678?text=KAVO%20123456' },
    { wa_link: good.wa_link.replace('KAVO', 'PAYE') },
    { wa_link: `${good.wa_link}7` },
    { wa_link: 5 },
  ]) {
    const client = aBackend({ answer: { ...good, ...change } });
    await expect(phoneVerifyStartWhatsapp(client)).rejects.toMatchObject({ code: 'UNKNOWN' });
  }
});

it('reads a typed SMS code in either digits', async () => {
  // The negative number of attempts must come out as 0.
  const client = aBackend({ answer: { verified: false, attempts_left: -1 } });
  await expect(phoneVerifyCheckSms(client, ' ١٢٣ ٤٥٦ ')).resolves.toEqual({
    verified: false,
    error: 'CODE_INVALID',
    attempts_left: 0,
  });
  expect(client.rpc).toHaveBeenCalledWith('phone_verify_check_sms', { p_code: '123456' });

  const unused = aBackend();
  // Too few digits, digits of another script than the one converted, and no input at all are
  // refused before any call, so they cost no attempt.
  for (const typed of ['12345', '۱۲۳۴۵۶', null]) {
    await expect(phoneVerifyCheckSms(unused, typed)).rejects.toEqual(new ApiError('CODE_INVALID'));
  }
  expect(unused.rpc).not.toHaveBeenCalled();
});

it('offers only what the backend says in so many words', async () => {
  const all = { enabled: true, has_phone: true, whatsapp: true, sms: true, sms_available: true };
  const status = (answer: unknown) => phoneVerifyStatus(aBackend({ answer }));

  expect(canVerifyPhone(await status(all))).toBe(true);
  // Switching the feature off switches its channels off too, even if the backend still reports
  // them as available.
  expect(await status({ ...all, enabled: false })).toMatchObject({
    whatsapp: false,
    sms: false,
    sms_available: false,
  });
  // The text "true" is not the boolean, so it enables nothing.
  expect(canVerifyPhone(await status({ ...all, enabled: 'true' }))).toBe(false);
  expect(canVerifyPhone(await status({ ...all, verified: true }))).toBe(false);
  expect(canVerifyPhone(await status({ ...all, whatsapp: false, sms_available: false }))).toBe(
    false,
  );
  expect(canVerifyPhone(await status(null))).toBe(false);
  expect(hasAlertChannel({ app: false, web: false, email: true })).toBe(true);
  expect(hasAlertChannel(null)).toBe(false);
});

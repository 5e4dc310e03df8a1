/*
 * Opens phone accounts and verifies their numbers by WhatsApp or SMS, through a client the caller
 * passes in. Sign-in and rpc calls go through `answerOf`, which turns any failure into the app's
 * error type; function calls go through `callFunction`, which returns the body of a refusal so
 * that the caller can pick the code. Answers are treated as unknown data: `record` and `text`
 * replace a wrong type with an empty value, and a flag counts only when it is exactly true.
 */
import { brand } from '@/core/domain/brand';
import { asciiDigits } from '@/core/domain/digits';
import { ApiError, KNOWN_ERROR_CODES, toApiError } from '@/core/domain/errors';
import { internationalPhone } from '@/core/domain/phone';
import { phoneLoginEmail } from '@/core/domain/phoneLogin';
import { settings } from '@/core/domain/settings';

/**
 * `PromiseLike` is enough because the calls are only awaited, so a client may return its own
 * thenable objects.
 */
type Answer = PromiseLike<{ data?: unknown; error: unknown }>;

/** The three facilities of the hosted backend's client that this file uses. */
export interface PhoneBackend {
  functions: {
    invoke(
      name: string,
      options: { headers?: Record<string, string>; body: Record<string, unknown> },
    ): Answer;
  };
  rpc(name: string, parameters?: Record<string, unknown>): Answer;
  auth: { signInWithPassword(credentials: { email: string; password: string }): Answer };
}

export interface PhoneSignUpRequest {
  phone: string;
  password: string;
  accountType: string;
  firstName?: string;
  lastName?: string;
  /** Where the person heard of the app. */
  source?: string | null;
  headers?: Record<string, string>;
}

export interface PhoneVerifyStatus {
  enabled: boolean;
  has_phone: boolean;
  verified: boolean;
  verified_at: string | null;
  whatsapp: boolean;
  sms: boolean;
  /** An SMS can be sent right now. */
  sms_available: boolean;
}

/**
 * The code and link exist only while `verified` is false, so callers must test that first.
 */
export type WhatsappVerification =
  { verified: true } | { verified: false; code: string; wa_link: string; expires_at: string };

export type SmsCheck =
  { verified: true } | { verified: false; error: 'CODE_INVALID'; attempts_left: number };

/** How a professional can be alerted of requests. */
export interface AlertChannels {
  app: boolean;
  web: boolean;
  email: boolean;
}

/** After these failures of an SMS, the verification screen offers WhatsApp instead. */
export const SMS_FALLBACK_CODES: readonly string[] = [
  'NOT_MOROCCO',
  'NUMBER_DAY_LIMIT',
  'DAILY_CAP',
  'SMS_OFF',
  'SMS_FAILED',
];

/**
 * Used only when the backend names no expiry of its own.
 */
const WHATSAPP_CODE_LIFE_MS = 10 * 60_000;
/**
 * The dots of the host are escaped so that they match only dots, and both ends are anchored so
 * that nothing can precede or follow the expected link.
 */
const WHATSAPP_LINK = new RegExp(
  `^https://${settings.hosts.whatsappChat.replace(/\./g, '\\.')}/[0-9]{8,15}\\?text=KAVO%20[0-9]{6}$`,
);

/**
 * Resolves only once the person is signed in. A retry after a lost answer finds the number taken,
 * so certain failures lead to a sign-in attempt with the same password before they are reported.
 */
export async function phoneSignUp(
  client: PhoneBackend,
  request: PhoneSignUpRequest,
): Promise<void> {
  const { phone, password, accountType, firstName = '', lastName = '', source, headers } = request;
  const signIn = () =>
    answerOf(() => client.auth.signInWithPassword({ email: phoneLoginEmail(phone), password }));
  try {
    const refusal = await callFunction(client, 'phone-signup', headers, {
      phone: internationalPhone(phone),
      password,
      account_type: accountType,
      first_name: firstName,
      last_name: lastName,
      ...(source ? { acquisition_src: source } : {}),
    });
    if (refusal) throw new ApiError(knownCode(refusal.error) ?? 'UNKNOWN');
  } catch (failure) {
    // Any other failure means that no account is to be expected, so no sign-in is tried.
    if (!mayHaveSignedUp(failure)) throw failure;
    // Whoever knows the password is the one whose first answer was lost.
    await signIn().catch(() => {
      // The sign-up's failure is reported, since that is what the person asked for; the failed
      // sign-in was only a probe.
      throw failure;
    });
    return;
  }
  // Stands outside the try block: after a successful sign-up, a failing sign-in is reported as
  // itself and not tried again.
  await signIn();
}

/** Whether the account may be there all the same. */
export const mayHaveSignedUp = (failure: unknown): boolean =>
  ['NETWORK', 'PHONE_TAKEN', 'EMAIL_TAKEN'].includes(toApiError(failure).code);

export async function phoneVerifyStatus(client: PhoneBackend): Promise<PhoneVerifyStatus> {
  const answer = record(await answerOf(() => client.rpc('phone_verify_status')));
  const enabled = answer.enabled === true;
  // Each flag builds on the one before: without `enabled` there is no `sms`, and without `sms` no
  // `sms_available`.
  const sms = enabled && answer.sms === true;
  return {
    enabled,
    has_phone: answer.has_phone === true,
    verified: answer.verified === true,
    verified_at: text(answer.verified_at) || null,
    whatsapp: enabled && answer.whatsapp === true,
    sms,
    sms_available: sms && answer.sms_available === true,
  };
}

/** The caller opens the link, where the person sends the code, and then polls the status. */
export async function phoneVerifyStartWhatsapp(
  client: PhoneBackend,
): Promise<WhatsappVerification> {
  const answer = record(await answerOf(() => client.rpc('phone_verify_start_whatsapp')));
  // A number already verified needs no code, so this must come before the checks on code and link.
  if (answer.verified === true) return { verified: true };

  const code = text(answer.code);
  const link = text(answer.wa_link);
  // The person is about to open this link, so an unexpected shape stops the process here.
  if (!/^[0-9]{6}$/.test(code) || !WHATSAPP_LINK.test(link)) throw new ApiError('UNKNOWN');
  return {
    verified: false,
    code,
    wa_link: link,
    expires_at:
      text(answer.expires_at) || new Date(Date.now() + WHATSAPP_CODE_LIFE_MS).toISOString(),
  };
}

export async function phoneVerifySendSms(
  client: PhoneBackend,
  locale: string,
  headers?: Record<string, string>,
): Promise<void> {
  const languages: readonly string[] = brand.supportedLocales;
  const failure = await callFunction(client, 'phone-sms', headers, {
    lang: languages.includes(locale) ? locale : 'fr',
  });
  if (!failure) return;

  // The function's short "OFF" gets the app's own code, one of those in `SMS_FALLBACK_CODES`.
  const code = failure.error === 'OFF' ? 'SMS_OFF' : knownCode(failure.error);
  const wait = failure.retry_after;
  // Only WAIT carries a time: 42.2 becomes 43, while 0 or a text becomes null.
  const seconds = code === 'WAIT' && typeof wait === 'number' && wait > 0 ? Math.ceil(wait) : null;
  // The seconds travel as text in the error's detail, where `smsRetryAfter` reads them back.
  throw new ApiError(code ?? 'UNKNOWN', seconds === null ? undefined : String(seconds));
}

/** How many seconds to wait before the next SMS, when that is what the failure asks for. */
export function smsRetryAfter(error: unknown): number | null {
  if (!(error instanceof ApiError) || error.code !== 'WAIT') return null;
  // Without a detail this is NaN, which the next line turns into null.
  const seconds = Math.ceil(Number(error.detail));
  return Number.isFinite(seconds) && seconds > 0 ? seconds : null;
}

export async function phoneVerifyCheckSms(
  client: PhoneBackend,
  typed: string | null | undefined,
): Promise<SmsCheck> {
  // Spaces inside the code go as well, and Arabic-Indic digits become ASCII ones, since the test
  // below accepts only 0 to 9.
  const code = (typed ?? '').replace(/\s/g, '').replace(/[\u0660-\u0669]/g, asciiDigits);
  if (!/^[0-9]{6}$/.test(code)) throw new ApiError('CODE_INVALID');

  const answer = record(
    await answerOf(() => client.rpc('phone_verify_check_sms', { p_code: code })),
  );
  if (answer.verified === true) return { verified: true };
  // Without a usable number the person is told that no attempts are left.
  const left = typeof answer.attempts_left === 'number' ? answer.attempts_left : 0;
  return { verified: false, error: 'CODE_INVALID', attempts_left: Math.max(0, left) };
}

/**
 * Needs a number that is not yet verified and at least one channel that works now; `sms` alone is
 * not enough, as sending may be unavailable at the moment.
 */
export function canVerifyPhone(status: PhoneVerifyStatus | null | undefined): boolean {
  return (
    !!status?.enabled &&
    status.has_phone &&
    !status.verified &&
    (status.whatsapp || status.sms_available)
  );
}

export function hasAlertChannel(channels: AlertChannels | null | undefined): boolean {
  return !!channels && (channels.app || channels.web || channels.email);
}

/**
 * Takes a function instead of a promise so that an exception thrown while starting the call is
 * converted as well.
 */
async function answerOf(call: () => Answer): Promise<unknown> {
  try {
    const { data, error } = await call();
    if (error) throw error;
    return data;
  } catch (failure) {
    throw toApiError(failure);
  }
}

/** The body of the function's refusal, or null when it did its work. */
async function callFunction(
  client: PhoneBackend,
  name: string,
  headers: Record<string, string> | undefined,
  body: Record<string, unknown>,
): Promise<Record<string, unknown> | null> {
  // The headers key is left out altogether when there are none.
  const { error } = await client.functions.invoke(name, { ...(headers && { headers }), body });
  if (!error) return null;

  const { name: kind, context } = record(error);
  // The request never got an answer, so there is no body to read.
  if (kind === 'FunctionsFetchError') throw new ApiError('NETWORK');
  // A body that is not JSON gives an empty object, not null: null would tell the caller that the
  // function did its work.
  try {
    return record(await (context as Response).json());
  } catch {
    return {};
  }
}

/**
 * Returns the code only if it is on the list, so a text made up by the backend never becomes an
 * error code.
 */
function knownCode(value: unknown): string | undefined {
  return KNOWN_ERROR_CODES.find((code) => code === value);
}

/**
 * Lets fields be read without further checks: null or a plain text gives an empty object, whose
 * fields are all undefined.
 */
function record(value: unknown): Record<string, unknown> {
  return typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : {};
}

function text(value: unknown): string {
  return typeof value === 'string' ? value : '';
}

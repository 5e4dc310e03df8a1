import { asciiDigits } from '@/core/domain/digits';
import { SMS_FALLBACK_CODES } from '@/core/domain/phoneVerification';
import { errorText, type Translator } from '@/core/i18n/translate';

/** How often to ask whether the WhatsApp message has arrived. */
export const PHONE_POLL_MS = 4000;
/** How long to wait for it. */
export const PHONE_WAIT_MAX_MS = 600_000;

/** `startedAt`: just before the server was asked, since its own clock may differ from ours. */
export function whatsappDeadline(serverExpiry: string, startedAt: number): number {
  const ours = startedAt + PHONE_WAIT_MAX_MS;
  const theirs = Date.parse(serverExpiry);
  return Number.isNaN(theirs) ? ours : Math.min(theirs, ours);
}

/** At most six Latin digits, whatever is typed or pasted. */
export const cleanSmsCode = (typed: string | null | undefined): string =>
  asciiDigits(typed ?? '')
    .replace(/[^0-9]/g, '')
    .slice(0, 6);

export interface PhoneVerifyError {
  text: string;
  offerWhatsapp: boolean;
}

export function phoneVerifyError(
  t: Translator,
  code: string,
  retryAfterSeconds: number | null,
  whatsappAvailable: boolean,
): PhoneVerifyError {
  const text =
    code === 'WAIT' && retryAfterSeconds !== null
      ? t('phoneVerify.wait', { n: Math.max(1, Math.ceil(retryAfterSeconds / 60)) })
      : errorText(t, code);
  return { text, offerWhatsapp: whatsappAvailable && SMS_FALLBACK_CODES.includes(code) };
}

export const attemptsText = (t: Translator, left: number): string =>
  left > 0 ? t('phoneVerify.attemptsLeft', { n: left }) : t('errors.CODE_EXPIRED');

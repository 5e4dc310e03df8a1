import { contactNeutralize } from '@/core/domain/contacts/contactHarmlessNumbers';
import { wordPattern } from '@/core/domain/contacts/contactWords';

interface Texts {
  /** All three as `contactNormalize` leaves them. */
  text: string;
  previous: string;
  earlier: string;
  /** Accept any number but a whole phone number written in one go. */
  fullPhonesOnly: boolean;
}

/** Whether the digits of a text, or of several by the same person, add up to a phone number. */
export function phoneInNumbers({ text, previous, earlier, fullPhonesOnly }: Texts): boolean {
  if (fullPhonesOnly) {
    return digitRuns(text).some((run) => WHOLE_PHONE.test(run.join('')));
  }

  const suspect = contactNeutralize(text);
  const suspectBefore = contactNeutralize(previous);
  const runs = digitRuns(`${lastDigits(suspectBefore)} ${suspect}`);
  if (runs.some((run) => looksPhone(run.join(''), LOOSE) || isLongNumber(run))) return true;

  const numbers = numbersOf(suspect);
  if (numbers.length === 0 || isCounting(numbers)) return false;
  const digits = numbers.join('');
  return (
    /0[5-7]\d{7}|212[5-7]\d{7}/.test(digits) ||
    /0[5-7]\d{7}/.test(backwards(digits)) ||
    /0[5-7]\d{6}|212[5-7]\d{6}/.test(numbersOf(suspectBefore).join('') + digits) ||
    looksPhone(
      [...numbersOf(contactNeutralize(earlier)), ...numbers]
        .filter((number) => number.length >= 2)
        .join(''),
      STRICT,
    )
  );
}

const WHOLE_PHONE = /0[5-7]\d{8}|212[5-7]\d{8}|^[5-7]\d{8}|[5-7]\d{8}$/;
const LOOSE = /0[5-7]\d{4}|212[5-7]\d{3}|^[5-7]\d{8}/;
const STRICT = /0[5-7]\d{8}|212[5-7]\d{8}|^[5-7]\d{8}$/;

const NUMBER = wordPattern('\\d+', 'g');
const DIGIT_RUN = wordPattern('\\d+(?: \\d+)*', 'g');

function looksPhone(digits: string, pattern: RegExp): boolean {
  return pattern.test(digits) || pattern.test(backwards(digits));
}

const isLongNumber = (run: readonly string[]) => run.join('').length >= 10 && !isCounting(run);

/** "1 2 3" or "9 8 7". */
function isCounting(numbers: readonly string[]): boolean {
  return (
    numbers.length >= 3 &&
    numbers.every(
      (number, index) => index === 0 || Math.abs(Number(number) - Number(numbers[index - 1])) === 1,
    )
  );
}

const backwards = (digits: string) => digits.split('').reverse().join('');

const numbersOf = (text: string): readonly string[] => text.match(NUMBER) ?? [];

const withoutPunctuation = (text: string) => text.replace(/[^a-z0-9\u0600-\u06ff]+/g, ' ');

/** The numbers that only spaces and punctuation separate, together. */
function digitRuns(text: string): string[][] {
  return (withoutPunctuation(text).match(DIGIT_RUN) ?? []).map((run) => run.split(' '));
}

/** The digits with which a text ends, in case the next text goes on with them. */
function lastDigits(text: string): string {
  const plain = withoutPunctuation(text);
  let start = plain.length;
  while (start > 0 && /[\d ]/.test(plain.charAt(start - 1))) start -= 1;
  return plain.slice(start).trim();
}

/*
 * Builds the Zod schemas that clean and check form values, and turns their failures into
 * dictionary keys. Shared field rules are put together here into one schema per form, so a change
 * to a shared rule reaches every form that uses it. A form's values go through a schema's
 * `safeParse`; its result then goes to `fieldErrors`, which gives an empty record on success.
 * Messages that start with "validation." are keys to translate, not text to show as it is.
 */
import { z } from 'zod';

import {
  accountEmail,
  email,
  newPassword,
  optionalText,
  personName,
  phone,
  shortText,
} from '@/core/domain/fieldRules';

/** What each form may hold. A rule cleans the values or names, per field, the text to show. */

export { loginEmailFor, phone } from '@/core/domain/fieldRules';

/**
 * Only the presence of a password is checked here. The rule for new passwords stays out, so that
 * an older password it would refuse can still be tried. The `email` rule also differs from
 * `accountEmail`: it lets through the technical addresses that stand for phone numbers.
 */
export const signInSchema = z.object({
  email,
  password: z.string().min(1, 'validation.required'),
});

const names = { first_name: personName(), last_name: personName() };

export const signUpSchema = z.object({
  ...names,
  phone,
  email: accountEmail,
  password: newPassword,
});

/**
 * `method` selects the branch, and a field of the other branch is dropped unchecked: an email sent
 * with `method: 'phone'` neither fails nor reaches the output. Any other method fails.
 */
export const customerSignUpSchema = z.discriminatedUnion('method', [
  z.object({ method: z.literal('phone'), ...names, phone, password: newPassword }),
  z.object({ method: z.literal('email'), ...names, email: accountEmail, password: newPassword }),
]);

export const proSignUpSchema = z.discriminatedUnion('method', [
  z.object({ method: z.literal('phone'), phone, password: newPassword }),
  z.object({ method: z.literal('email'), email: accountEmail, password: newPassword }),
]);

export const resetSchema = z.object({ email: accountEmail });

export const otpSchema = z
  .string()
  .trim()
  .regex(/^[0-9]{6}$/, 'validation.otp');

export const profileSchema = z.object({ ...names, phone });

/**
 * The position may be absent or null, as an address can be saved without one. Its bounds carry no
 * message of their own, so a latitude of 91 is reported as "validation.invalid".
 */
export const addressSchema = z.object({
  label: z.string().trim().min(1, 'validation.required').max(40, 'validation.tooLong'),
  line1: z.string().trim().min(3, 'validation.address').max(200, 'validation.tooLong'),
  details: optionalText(300),
  zone_id: z.guid('validation.zone'),
  latitude: z.number().min(-90).max(90).nullish(),
  longitude: z.number().min(-180).max(180).nullish(),
  accuracy_m: z.int().min(0).max(100_000).nullish(),
});

export const bookingNotesSchema = shortText(1000);

export const reviewSchema = z.object({
  rating: z.int().min(1, 'validation.rating').max(5, 'validation.rating'),
  comment: shortText(1000),
});

export const disputeSchema = z.object({
  category: z.enum(['no_show', 'quality', 'price', 'behavior', 'damage', 'payment', 'other']),
  description: z.string().trim().min(10, 'validation.description').max(2000, 'validation.tooLong'),
});

export const professionalProfileSchema = z.object({
  display_name: personName(),
  bio: shortText(1000),
  years_experience: z.int().min(0).max(60).nullable(),
});

export const professionalPrivateSchema = z.object({
  legal_name: personName(120),
  phone,
  national_id_number: optionalText(30).nullable(),
  business_address: optionalText(300).nullable(),
  tax_identifier: optionalText(40).nullable(),
});

// The backend adds seconds.
const clockTime = z.string().regex(/^\d{2}:\d{2}/);

/**
 * Times are compared as texts, which works because hours and minutes have two digits each: "09:30"
 * sorts after "09:00:00" at the fourth character. A window cannot pass midnight, since "01:00"
 * sorts before "22:00".
 */
export const availabilityWindowSchema = z
  .object({ weekday: z.int().min(0).max(6), start_time: clockTime, end_time: clockTime })
  .refine((window) => window.end_time > window.start_time, 'validation.timeRange');

/** The first failure of each field, as a dictionary key; "_" holds one of the whole record. */
export function fieldErrors(result: z.ZodSafeParseResult<unknown>): Record<string, string> {
  const errors: Record<string, string> = {};
  // A success has no `error`, so the loop runs over an empty list.
  for (const { path, message } of result.error?.issues ?? []) {
    // A nested failure is filed under its outermost field. An empty path means the whole value
    // failed, as with a refused time range or a one-time code.
    const field = String(path[0] ?? '_');
    // `??=` keeps the first failure when a field has several. Zod's own messages are English
    // sentences, not dictionary keys, so they become the general key.
    errors[field] ??= message.startsWith('validation.') ? message : 'validation.invalid';
  }
  return errors;
}

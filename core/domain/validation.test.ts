/*
 * Checks the rules that clean and refuse typed input: the form schemas, catalogue and promotion
 * rules, phone sign-in addresses, upload limits and reminder lengths. Schemas are mostly run
 * through `safeParse`, so a refused value comes back as a result rather than an exception, and
 * `fieldErrors` turns that result into field names and dictionary keys to compare. Tables hold a
 * typed value beside its expected outcome, with values on both sides of a limit where the limit
 * matters. Fixtures are spread into new objects and never changed, so the cases do not depend on
 * their order.
 */
import { promotionSchema, serviceSchema } from '@/core/domain/catalogValidation';
import { phoneLoginEmail } from '@/core/domain/phoneLogin';
import { reminderMinutes, reminderParts } from '@/core/domain/reminders';
import {
  MAX_UPLOAD_BYTES,
  PHOTO_MIME_TYPES,
  safeFileName,
  validateUpload,
} from '@/core/domain/uploads';
import {
  addressSchema,
  availabilityWindowSchema,
  customerSignUpSchema,
  fieldErrors,
  loginEmailFor,
  otpSchema,
  phone,
  professionalPrivateSchema,
  profileSchema,
  resetSchema,
  signInSchema,
} from '@/core/domain/validation';

// Spaces go, but a national number keeps its leading 0 and is not rewritten to +212. The refused
// rows differ in kind: 0812345678 has ten digits but the wrong second one, 06123456 is too short,
// and +21261234567 has eight digits after +212 where the accepted number has nine.
it.each([
  ['06 12 34 56 78', '0612345678'],
  ['+212 612 345 678', '+212612345678'],
  ['+33612345678', '+33612345678'],
  ['0812345678', undefined],
  ['06123456', undefined],
  ['+1234567', undefined],
  // Mistyped Moroccan numbers must not pass for foreign ones.
  ['+21261234567', undefined],
  ['+212812345678', undefined],
  ['+21206123456', undefined],
])('the phone rule reads %s as %s', (typed, expected) => {
  // `data` is undefined when parsing fails, so one assertion covers both the cleaned number and
  // the refusal.
  expect(phone.safeParse(typed).data).toBe(expected);
});

it('cleans a form and names the first failure of each field', () => {
  // `other` is not in the schema; Zod drops unknown keys from its output instead of failing on
  // them.
  const form = { first_name: ' Sara ', last_name: 'Alami', phone: '06 12 34 56 78', other: 1 };
  expect(profileSchema.parse(form)).toEqual({
    first_name: 'Sara',
    last_name: 'Alami',
    phone: '0612345678',
  });
  // A successful result carries no error, which gives an empty record rather than null.
  expect(fieldErrors(profileSchema.safeParse(form))).toEqual({});
  // Trimming comes before the length rule: " S " counts as one character and is too short. The
  // missing phone fails with Zod's own message, which `fieldErrors` replaces by the general key.
  expect(
    fieldErrors(profileSchema.safeParse({ first_name: ' S ', last_name: 'x'.repeat(81) })),
  ).toEqual({
    first_name: 'validation.name',
    last_name: 'validation.tooLong',
    phone: 'validation.invalid',
  });
});

it('accepts a technical address to sign in, never for a new account', () => {
  const email = phoneLoginEmail('0612345678');
  expect(signInSchema.safeParse({ email, password: 'x' }).success).toBe(true);
  // The address is well formed, yet it gets the same key as the broken "ali@" below, so the form
  // shows one text for both.
  expect(fieldErrors(resetSchema.safeParse({ email }))).toEqual({ email: 'validation.email' });
  expect(fieldErrors(resetSchema.safeParse({ email: 'ali@' }))).toEqual({
    email: 'validation.email',
  });
});

it('asks each way of signing up for its own fields', () => {
  const names = { first_name: 'Sara', last_name: 'Alami', password: 'longenough' };
  // The malformed email is deliberate: the phone branch does not declare that field, so it is
  // neither checked nor kept.
  const byPhone = { ...names, method: 'phone', phone: '0612345678', email: 'not an address' };
  expect(customerSignUpSchema.parse(byPhone)).not.toHaveProperty('email');
  // The missing phone is not reported, because `method` picks the email branch before its fields
  // are checked.
  expect(fieldErrors(customerSignUpSchema.safeParse({ ...names, method: 'email' }))).toEqual({
    email: 'validation.invalid',
  });
  expect(customerSignUpSchema.safeParse({ ...byPhone, method: 'fax' }).success).toBe(false);
});

// An email is trimmed and put in lower case. A phone number typed with spaces must lead to the
// same address as the compact one, or the account would not be found. Null means that the text is
// neither.
it.each([
  [' Ali@Mail.Example ', 'ali@mail.example'],
  ['06 12 34 56 78', phoneLoginEmail('0612345678')],
  ['abc', null],
  ['ali@', null],
])('signs %s in as %s', (typed, expected) => {
  expect(loginEmailFor(typed)).toBe(expected);
});

it('checks the other forms', () => {
  // 120 characters is the longest legal name that passes; the next check adds one. The two absent
  // fields, `national_id_number` and `tax_identifier`, may be left out as well as null.
  const file = { legal_name: 'x'.repeat(120), phone: '0612345678', business_address: null };
  expect(professionalPrivateSchema.safeParse(file).success).toBe(true);
  expect(
    fieldErrors(professionalPrivateSchema.safeParse({ ...file, legal_name: 'x'.repeat(121) })),
  ).toEqual({ legal_name: 'validation.tooLong' });

  // One time has seconds and the other has none: the rule must take both forms and still order
  // them.
  const hours = { weekday: 1, start_time: '09:00:00', end_time: '09:30' };
  expect(availabilityWindowSchema.safeParse(hours).success).toBe(true);
  // An empty window is refused, since the end must be later than the start. The failure belongs to
  // the pair, not to one field, hence the "_" key.
  expect(
    fieldErrors(
      availabilityWindowSchema.safeParse({ ...hours, start_time: '09:00', end_time: '09:00' }),
    ),
  ).toEqual({ _: 'validation.timeRange' });

  // Trimming runs before the six-digit pattern. A plain string has no field path, so its failure
  // also lands under "_".
  expect(otpSchema.safeParse(' 123456 ').data).toBe('123456');
  expect(fieldErrors(otpSchema.safeParse('12345'))).toEqual({ _: 'validation.otp' });

  // `zone_id` has the shape of a GUID but no valid UUID version digit; it passes because the
  // schema uses `z.guid`, where `z.uuid` would refuse it.
  const address = {
    label: 'Maison',
    line1: 'Rue 4',
    zone_id: '00000000-0000-0000-0000-00000000000a',
  };
  expect(addressSchema.safeParse({ ...address, latitude: null }).success).toBe(true);
  expect(fieldErrors(addressSchema.safeParse({ ...address, zone_id: '', latitude: 91 }))).toEqual({
    zone_id: 'validation.zone',
    latitude: 'validation.invalid',
  });
});

/**
 * A service that meets every rule: the base price of 200 lies between 100 and 300, and a fixed
 * price goes with a quantity of 1 and no unit label. The cases below each change a few fields of a
 * copy.
 */
const service = {
  name: 'Ménage',
  slug: 'menage',
  category_id: '00000000-0000-4000-8000-000000000001',
  short_description: '',
  description: '',
  conditions: '',
  includes: '',
  excludes: '',
  supplies: '',
  tier: 'standard',
  pricing_type: 'fixed',
  unit_label: null,
  base_price_cents: 200,
  min_price_cents: 100,
  max_price_cents: 300,
  min_quantity: 1,
  max_quantity: 1,
  duration_minutes: 60,
  travel_fee_cents: 0,
  is_popular: false,
  is_active: true,
};

// The empty change comes first to prove that the fixture itself passes; otherwise the later
// failures could not be put down to their change. 301 is one cent over the maximum, and the last
// row has a unit label so that only its quantities, 3 to 2, are wrong.
it.each([
  [{}, {}],
  [{ max_quantity: 2 }, { max_quantity: 'validation.fixedQuantity' }],
  [{ pricing_type: 'per_unit' }, { unit_label: 'validation.unitLabel' }],
  [{ base_price_cents: 301 }, { base_price_cents: 'validation.priceBounds' }],
  [
    { pricing_type: 'per_unit', unit_label: 'heure', min_quantity: 3, max_quantity: 2 },
    { max_quantity: 'validation.quantityBounds' },
  ],
])('a catalogue service with %j fails with %j', (change, expected) => {
  // The whole record is compared, so a change that sets off a second, unexpected failure breaks
  // the case too.
  expect(fieldErrors(serviceSchema.safeParse({ ...service, ...change }))).toEqual(expected);
});

it('limits a promotion', () => {
  const promotion = {
    code: 'RAMADAN10',
    description: '',
    discount_type: 'percent',
    discount_value: 100,
    max_discount_cents: null,
    min_order_cents: 0,
    tier: null,
    max_redemptions: null,
    is_active: true,
  };
  expect(promotionSchema.safeParse(promotion).success).toBe(true);
  // 100 percent is the highest discount allowed, so 101 is the first whole number to fail.
  expect(fieldErrors(promotionSchema.safeParse({ ...promotion, discount_value: 101 }))).toEqual({
    discount_value: 'validation.percent',
  });
  expect(fieldErrors(promotionSchema.safeParse({ ...promotion, code: 'ab1' }))).toEqual({
    code: 'validation.promoCode',
  });
});

// The size limit is inclusive. In the second row both the size and the type are wrong for a photo,
// which fixes the order: size is checked first.
it.each([
  [MAX_UPLOAD_BYTES, 'image/png', null],
  [MAX_UPLOAD_BYTES + 1, 'application/pdf', 'FILE_TOO_LARGE'],
  [1000, 'image/gif', 'FILE_TYPE_NOT_ALLOWED'],
])('an upload of %d bytes of %s gives %s', (size, type, expected) => {
  expect(validateUpload({ size, type }, PHOTO_MIME_TYPES)).toBe(expected);
});

// Without a dot, `lastIndexOf` gives -1 and the slice starts at 0, so "facture" is cut to its
// first five letters. In the last row, what follows the final dot is "/é"; neither character
// survives the filter, so no ending and no path separator remain.
it.each([
  ['Photo.JPEG', '.jpeg'],
  ['scan.pdf ', '.pdf'],
  ['archive.tar.gz', '.gz'],
  ['facture', '.factu'],
  ['x.', ''],
  ['x../../é', ''],
])('keeps of the file name %s only %s', (name, expected) => {
  expect(safeFileName(name)).toBe(expected);
});

// A comma counts as a decimal sign: 1,5 hours is 1.5 × 60 = 90. Seven days, 7 × 1440 = 10080
// minutes, is accepted and eight is not. Half a minute becomes 1, while 0.4 is refused rather than
// stored as 0. A blank text needs its own row because `Number(' ')` is 0, not NaN.
it.each([
  ['1,5', 'hours', 90],
  ['7', 'days', 10080],
  ['8', 'days', null],
  ['0.4', 'minutes', null],
  ['0.5', 'minutes', 1],
  ['abc', 'hours', null],
  [' ', 'hours', null],
] as const)('a reminder of %s %s is %s minutes', (text, unit, expected) => {
  expect(reminderMinutes(text, unit)).toBe(expected);
});

it('splits a reminder for display', () => {
  // 1590 - 1440 leaves 150 minutes, which is 2 hours and 30 minutes.
  expect(reminderParts(1590)).toEqual({ days: 1, hours: 2, minutes: 30 });
});

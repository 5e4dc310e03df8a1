/*
 * Describes the accepted shape of a service and of a promotion as zod schemas. Field rules come
 * first, then `refine` steps compare fields with each other and attach the error to the one field
 * named in `path`. Custom errors are keys such as `validation.slug`, not sentences to show. Keys
 * that a schema doesn't list are dropped from the parsed result.
 */
import { z } from 'zod';

/** What the back office may write into the catalogue and its promotions. */

const cents = z.int().positive();

/**
 * Every text may be missing, and is trimmed before its length is checked. The maximum lengths
 * equal those of the same fields in `serviceSchema`, so a change there belongs here too.
 */
const translation = z.object({
  name: z.string().trim().max(120).optional(),
  short_description: z.string().trim().max(200).optional(),
  description: z.string().trim().max(4000).optional(),
  conditions: z.string().trim().max(2000).optional(),
  includes: z.string().trim().max(600).optional(),
  excludes: z.string().trim().max(600).optional(),
  supplies: z.string().trim().max(400).optional(),
});

/**
 * Price bounds are inclusive: 100, 150 and 200 pass as minimum, base and maximum, and so do three
 * equal prices. A fixed price demands a quantity of exactly 1 to 1, while a price per unit demands
 * a label, and an empty one counts as none. Only Arabic translations are kept, as other languages
 * aren't listed.
 */
export const serviceSchema = z
  .object({
    name: z.string().trim().min(2).max(120),
    slug: z.string().regex(/^[a-z0-9-]{2,80}$/, 'validation.slug'),
    category_id: z.guid(),
    short_description: z.string().max(200),
    description: z.string().max(4000),
    conditions: z.string().max(2000),
    includes: z.string().max(600),
    excludes: z.string().max(600),
    supplies: z.string().max(400),
    tier: z.enum(['standard', 'premium']),
    pricing_type: z.enum(['fixed', 'per_unit']),
    unit_label: z.string().max(30).nullable(),
    base_price_cents: cents,
    min_price_cents: cents,
    max_price_cents: cents,
    min_quantity: z.int().min(1),
    max_quantity: z.int().min(1).max(100),
    duration_minutes: z.int().min(15).max(720),
    travel_fee_cents: z.int().min(0).max(100_000),
    is_popular: z.boolean(),
    is_active: z.boolean(),
    salon_available: z.boolean().optional(),
    translations: z.object({ ar: translation.optional() }).optional(),
  })
  .refine(
    (service) =>
      service.min_price_cents <= service.base_price_cents &&
      service.base_price_cents <= service.max_price_cents,
    { path: ['base_price_cents'], error: 'validation.priceBounds' },
  )
  .refine((service) => service.max_quantity >= service.min_quantity, {
    path: ['max_quantity'],
    error: 'validation.quantityBounds',
  })
  .refine(
    (service) =>
      service.pricing_type === 'per_unit' ||
      (service.min_quantity === 1 && service.max_quantity === 1),
    { path: ['max_quantity'], error: 'validation.fixedQuantity' },
  )
  .refine((service) => service.pricing_type === 'fixed' || !!service.unit_label, {
    path: ['unit_label'],
    error: 'validation.unitLabel',
  });

/**
 * A percentage is a whole number from 1 to 100; a fixed discount has no upper limit here. The cap,
 * the tier and the number of redemptions must be present but may be null.
 */
export const promotionSchema = z
  .object({
    code: z.string().regex(/^[A-Z0-9]{3,20}$/, 'validation.promoCode'),
    description: z.string().max(200),
    discount_type: z.enum(['percent', 'fixed']),
    discount_value: z.int().positive(),
    max_discount_cents: cents.nullable(),
    min_order_cents: z.int().min(0),
    tier: z.enum(['standard', 'premium']).nullable(),
    max_redemptions: z.int().positive().nullable(),
    is_active: z.boolean(),
  })
  .refine((promotion) => promotion.discount_type !== 'percent' || promotion.discount_value <= 100, {
    path: ['discount_value'],
    error: 'validation.percent',
  });

import { arCounted, type ArabicCountedForms } from '../arabic';

/**
 * After "in" and the like, so two takes the genitive dual. The dictionaries count the same units in
 * other forms: the tables are not interchangeable.
 */
const UNITS: ReadonlyMap<string, ArabicCountedForms> = new Map([
  ['day', ['يوم', 'يومين', 'أيام', 'يومًا']],
  ['hour', ['ساعة', 'ساعتين', 'ساعات', 'ساعة']],
  ['minute', ['دقيقة', 'دقيقتين', 'دقائق', 'دقيقة']],
]);

/** "3" and "day" give "3 أيام"; anything that cannot be counted stays as it is. */
export function arCount(value: string, unit: string): string {
  const forms = UNITS.get(unit);
  const count = /^\d+$/.test(value) ? Number(value) : 0;
  return forms && count >= 1 ? arCounted(count, forms) : value;
}

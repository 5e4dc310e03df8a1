import type { SalonClientRecord, SalonVisit, SalonVisitInput } from '@/core/api/records';
import { isCalendarDay } from '@/core/domain/zonedTime';

/** A visit as it is typed. */
export interface VisitDraft {
  date: string;
  member: string | null;
  service: string;
  formula: string;
  products: string;
  note: string;
  /** Empty for none. */
  returnOn: string;
}

export const draftOf = (
  client: Pick<SalonClientRecord, 'preferred_member_id'>,
  visit: SalonVisit | undefined,
  today: string,
): VisitDraft => ({
  date: visit?.visited_at ?? today,
  member: visit ? visit.member_id : client.preferred_member_id,
  service: visit?.prestation ?? '',
  formula: visit?.formula ?? '',
  products: visit?.products ?? '',
  note: visit?.note ?? '',
  returnOn: visit?.return_on ?? '',
});

/** Nobody writes of a visit to come. */
export const isVisitDay = (date: string, today: string): boolean =>
  isCalendarDay(date) && date <= today;

/** A correction may keep a return that has passed. */
export const isReturnDay = (day: string, today: string, isNew: boolean): boolean =>
  day === '' || (isCalendarDay(day) && (!isNew || day >= today));

export const visitInput = (
  client: string,
  { service, formula, products, note, returnOn, ...rest }: VisitDraft,
  id?: string,
): SalonVisitInput => ({
  ...rest,
  client,
  ...(id && { id }),
  service: service.trim(),
  formula: formula.trim(),
  products: products.trim(),
  note: note.trim(),
  returnOn: returnOn || null,
});

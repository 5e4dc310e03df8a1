import { useReducer } from 'react';

import type { NewBookingParams } from '@/market/bookings/NewBookingParams';

import { MAX_NOTES_LENGTH } from './notesProblem';
import { requestDay } from './requestDay';

/** What the client has chosen and typed so far. Null: nothing yet. */
export interface RequestDraft {
  step: 1 | 2;
  addressId: string | null;
  quantity: number | null;
  /** "YYYY-MM-DD" */
  day: string | null;
  /** The `slot_start` of the chosen time. */
  start: string | null;
  memberId: string | null;
  notes: string;
  photoPaths: readonly string[];
  promoInput: string;
  /** The code the quote is asked for. */
  promoCode: string | null;
  /** The client's own price, and the listed one that it answers. */
  offer: { cents: number; listedCents: number } | null;
  error: string | null;
  areTermsOpen: boolean;
  /** By day and part of the day, those that the client opened or closed. */
  openTimes: Readonly<Record<string, boolean>>;
  /** The addresses there were when the client went to add one. */
  addressesBefore: readonly string[] | null;
}

type Changes = Partial<RequestDraft>;
export type ChangeDraft = (changes: Changes | ((draft: RequestDraft) => Changes)) => void;

const change = (draft: RequestDraft, changes: Parameters<ChangeDraft>[0]): RequestDraft => ({
  ...draft,
  ...(typeof changes === 'function' ? changes(draft) : changes),
});

export const useRequestDraft = (
  params: Partial<NewBookingParams>,
  today: string,
): [RequestDraft, ChangeDraft] =>
  useReducer(change, null, () => ({
    step: 1,
    addressId: params.addressId ?? null,
    quantity: null,
    day: requestDay(params.day, today),
    start: null,
    memberId: params.memberId ?? null,
    notes: typeof params.need === 'string' ? params.need.slice(0, MAX_NOTES_LENGTH) : '',
    photoPaths: [],
    promoInput: '',
    promoCode: null,
    offer: null,
    error: null,
    areTermsOpen: false,
    openTimes: {},
    addressesBefore: null,
  }));

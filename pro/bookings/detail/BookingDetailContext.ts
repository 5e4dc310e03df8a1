import { createContext, use, type RefObject } from 'react';
import type { View } from 'react-native';

import type {
  BookingClosure,
  BookingExtra,
  BookingSeries,
  DisputeCategory,
  ProBookingView,
  UploadFile,
} from '@/core/api/records';
import type { BookingRules } from '@/core/domain/bookingRules';
import type { BookingStatus } from '@/core/domain/types';
import type { LoyaltyReward, ProBookingAction } from '@/pro/kit';
import type { ButtonVariant } from '@/shell/ui';

import type { RunProAction } from '../useProAction';
import type { MainAction } from './mainAction';

/** What folds out; one at a time. */
export type DetailForm = 'reject' | 'counter' | 'cancel' | 'loyalty' | 'incident' | 'extra';

/** Everything typed and chosen. It outlives folding a form, a refresh and a refusal. */
export interface DetailDrafts {
  /** Of a refusal or a cancellation. */
  reason: string;
  counter: string;
  incidentCategory: DisputeCategory;
  incidentText: string;
  extraWork: string;
  extraLabour: string;
  extraParts: string;
  extraPhotos: UploadFile[];
  loyaltyMode: LoyaltyReward['mode'];
  loyaltyAmount: string;
}

export interface ProBookingDetail {
  booking: ProBookingView;
  now: number;
  /** The effective one. */
  status: BookingStatus;
  rules: BookingRules;
  isVisit: boolean;
  series: BookingSeries | undefined;
  extras: readonly BookingExtra[];
  closure: BookingClosure | undefined;
  reward: LoyaltyReward | null;
  main: MainAction | null;
  canStart: boolean;
  /** Drawn within a list. */
  embedded: boolean;
  /** The look of the step to put forward. */
  mainStyle: ButtonVariant;

  busy: ProBookingAction | null;
  /** Runs an action; one that succeeds folds the open form. */
  act: RunProAction;
  flash: string | null;
  loyaltyNotice: string | null;
  setLoyaltyNotice: (text: string | null) => void;

  openForm: DetailForm | null;
  toggleForm: (form: DetailForm) => void;
  /** On the form that is open. */
  formRef: RefObject<View | null>;
  /** For a field that takes the focus. */
  showForm: () => void;
  drafts: DetailDrafts;
  edit: (change: Partial<DetailDrafts>) => void;
  isMoreOpen: boolean;
  setMoreOpen: (open: boolean) => void;

  openChat: () => void;
}

export const BookingDetailContext = createContext<ProBookingDetail | null>(null);

export function useBookingDetail(): ProBookingDetail {
  const detail = use(BookingDetailContext);
  if (!detail) throw new Error('useBookingDetail needs a BookingDetailProvider above it');
  return detail;
}

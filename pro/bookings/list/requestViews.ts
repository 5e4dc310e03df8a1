import { effectiveStatus } from '@/core/domain/bookingStatus';
import type { BookingStatus, Instant } from '@/core/domain/types';

/** In the order of their chips, which `views` of the texts labels. The first waits for an answer. */
export const VIEWS = ['', 'a-venir', 'terminees', 'autres'] as const;

export type RequestView = (typeof VIEWS)[number];

const statuses: Readonly<Record<RequestView, readonly BookingStatus[]>> = {
  '': ['pending'],
  'a-venir': ['accepted', 'in_progress'],
  terminees: ['completed'],
  autres: ['rejected', 'expired', 'cancelled', 'disputed', 'unconfirmed'],
};

/** The view that a link names; the first for any other name. */
export const toView = (name: string | undefined): RequestView =>
  VIEWS.find((view) => view === name) ?? '';

export const inView = (
  booking: Parameters<typeof effectiveStatus>[0],
  view: string,
  now?: Instant,
): boolean => statuses[toView(view)].includes(effectiveStatus(booking, now));

/**
 * The screens that stand above the professionals' space, with the app's own header. The routes of
 * `pro-espace/` show them. To add yours, replace its `undefined` by the way to load it:
 *
 *   async () => (await import('@/pro/agenda/booking')).ProBookingDetailScreen
 */
import type { ComponentType } from 'react';

import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

import { lazyScreen, type LoadScreen } from './lazyScreen';
import { PageSkeleton } from './PageSkeleton';

interface StackScreenProps {
  /** To a path of the space, which lies below. */
  go: (href: string) => void;
}

export const ProBookingDetail = screen<StackScreenProps & { bookingId: string }>(
  'Booking',
  async () => (await import('@/pro/agenda')).ProBookingDetailScreen,
);

export const ProAgenda = screen<StackScreenProps>('Agenda', undefined);

export const ProBookingChat = screen<{ id: string; role: 'professional' }>('Chat', undefined);

function screen<Props extends object>(
  name: string,
  load: LoadScreen<Props> | undefined,
): ComponentType<Props> {
  return load ? lazyScreen(load, <PageSkeleton />) : () => <ScreenInProgress name={name} />;
}

/**
 * The screens that stand above the professionals' space, with the app's own header; the routes of
 * `pro-espace/` show them. Yours takes the place of its stand-in here.
 */
import type { ComponentType } from 'react';

import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export { ProBookingDetailScreen } from '@/pro/bookings';

interface StackScreenProps {
  /** To a path of the space, which lies below. */
  go: (href: string) => void;
}

export const AgendaScreen: ComponentType<StackScreenProps> = () => (
  <ScreenInProgress title="space.proAgenda" />
);

import type { NotificationType } from '@/core/api/records';
import type { IconName } from '@/shell/ui';

const icons: Partial<Record<NotificationType, IconName>> = {
  booking_reconfirmation: 'checkmark-circle-outline',
  booking_accepted: 'checkmark-circle-outline',
  booking_rejected: 'close-circle-outline',
  booking_expired: 'hourglass-outline',
  booking_cancelled: 'close-circle-outline',
  booking_started: 'play-circle-outline',
  booking_completed: 'ribbon-outline',
  booking_confirmed_by_customer: 'checkmark-done-outline',
  booking_closed: 'ribbon-outline',
  booking_reminder: 'alarm-outline',
  rebook_reminder: 'repeat-outline',
  pro_relance: 'calendar-outline',
  team_assigned: 'person-add-outline',
  team_booking_changed: 'calendar-outline',
  team_absence: 'moon-outline',
  team_join_request: 'people-outline',
  team_join_decided: 'people-outline',
  booking_message: 'chatbubbles-outline',
  call_incoming: 'call-outline',
  call_missed: 'call-outline',
  booking_slot_proposed: 'calendar-outline',
  booking_price_countered: 'pricetag-outline',
  booking_extra_proposed: 'construct-outline',
  booking_extra_answered: 'construct-outline',
  urgent_request: 'flash-outline',
  booking_rescheduled: 'calendar-outline',
  booking_reassigned: 'swap-horizontal-outline',
  dispute_opened: 'alert-circle-outline',
  dispute_resolved: 'shield-checkmark-outline',
  trip_en_route: 'navigate-outline',
  trip_arrived: 'flag-outline',
  category_open: 'sparkles-outline',
  client_arrived: 'walk-outline',
  arrival_taken: 'checkmark-circle-outline',
};

export const notificationIcon = (type: NotificationType): IconName =>
  icons[type] ?? 'notifications-outline';

import { accountTemplates } from './accountTemplates';
import { bookingTemplates } from './bookingTemplates';
import { changeTemplates } from './changeTemplates';
import { followUpTemplates } from './followUpTemplates';
import { loyaltyTemplates } from './loyaltyTemplates';
import type { NotificationTemplate } from './NotificationTemplate';
import { teamTemplates } from './teamTemplates';

/** Everything that the backend writes. */
export const NOTIF_TEMPLATES: readonly NotificationTemplate[] = [
  ...bookingTemplates,
  ...followUpTemplates,
  ...changeTemplates,
  ...accountTemplates,
  ...teamTemplates,
  ...loyaltyTemplates,
];

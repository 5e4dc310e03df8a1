import { useI18n } from '@/core/i18n/I18nProvider';
import { Notice } from '@/shell/ui';

import type { PositionFailure } from './findPosition';

/** Why the client's position could not be shared. */
export function LocationFailure({ failure }: { failure: PositionFailure }) {
  const { t } = useI18n();
  return (
    <Notice
      tone="warning"
      icon="location-outline"
      announce
      text={t(failure === 'denied' ? 'home.locationDenied' : 'home.locationUnavailable')}
    />
  );
}

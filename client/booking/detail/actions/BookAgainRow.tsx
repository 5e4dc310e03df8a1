import { useI18n } from '@/core/i18n/I18nProvider';
import { MenuRow } from '@/shell/ui';

import { useBookAgain } from './useBookAgain';
import { useNextStep } from './useNextStep';

/** Among the further actions, while the review comes first. */
export function BookAgainRow() {
  const { t } = useI18n();
  const { secondaryRebook } = useNextStep();
  const { bookAgain } = useBookAgain();
  return (
    secondaryRebook && (
      <MenuRow icon="repeat-outline" title={t('booking.bookAgain')} onPress={bookAgain} />
    )
  );
}

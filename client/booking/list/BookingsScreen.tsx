import { useAuth } from '@/account/session';
import { useI18n } from '@/core/i18n/I18nProvider';
import { SignInFirst } from '@/shell/ui';

import { BookingList } from './BookingList';

export function BookingsScreen() {
  const { t } = useI18n();
  const { profile } = useAuth();
  if (!profile)
    return (
      <SignInFirst
        icon="calendar-outline"
        title={t('auth.required')}
        body={t('auth.requiredBody')}
      />
    );
  return <BookingList />;
}

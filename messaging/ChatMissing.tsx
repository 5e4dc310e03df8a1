import { useRouter } from 'expo-router';

import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Empty, type IconName } from '@/shell/ui';

import type { ChatRole } from './useChatBooking';

export interface ChatMissingProps {
  role: ChatRole;
  icon: IconName;
}

/** For a booking that is gone, with the way on to where each side has its others. */
export function ChatMissing({ role, icon }: ChatMissingProps) {
  const { t } = useI18n();
  const router = useRouter();
  const isPro = role === 'professional';
  const leave = () => {
    if (!isPro) router.replace('/(tabs)/bookings');
    else if (router.canGoBack()) router.back();
    else router.replace('/pro');
  };
  return (
    <Empty
      icon={icon}
      title={t('booking.notFound')}
      action={
        <Button
          variant="secondary"
          title={t(isPro ? 'common.back' : 'v4.myAppointments')}
          onPress={leave}
        />
      }
    />
  );
}

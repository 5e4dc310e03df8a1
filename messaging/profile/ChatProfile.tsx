import { Stack } from 'expo-router';

import { useI18n } from '@/core/i18n/I18nProvider';
import { useParameters } from '@/shell/root/useParameters';
import { Query, Screen } from '@/shell/ui';

import { isBookingMissing } from '../isBookingMissing';
import { useChatBooking } from '../useChatBooking';
import { ChatMissing } from '../ChatMissing';
import { PeerProfile } from './PeerProfile';

/** The other person of a chat. */
export function ChatProfile() {
  const { t } = useI18n();
  const { id, side } = useParameters<{ id: string; side?: string }>();
  const role = side === 'pro' ? 'professional' : 'customer';
  const found = useChatBooking(id, role);
  return (
    <Screen>
      <Stack.Screen options={{ title: t('chat.profile') }} />
      {isBookingMissing(found) ? (
        <ChatMissing role={role} icon="person-outline" />
      ) : (
        <Query query={found}>{(chat) => chat && <PeerProfile chat={chat} role={role} />}</Query>
      )}
    </Screen>
  );
}

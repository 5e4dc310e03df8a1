import { useIsFocused } from 'expo-router';
import { View } from 'react-native';

import { Loading, Screen } from '@/shell/ui';
import { ErrorState } from '@/shell/ui/ErrorState';

import { ChatMissing } from '../ChatMissing';
import { isBookingMissing } from '../isBookingMissing';
import { useChatBooking, type ChatRole } from '../useChatBooking';
import { ChatTopBar } from './ChatTopBar';
import { OpenChat } from './OpenChat';
import { useThread } from './useThread';

export interface BookingChatProps {
  /** Of the booking. */
  id: string;
  /** Which side of it the user is on. */
  role: ChatRole;
}

/** The chat of one booking, the same for both sides. */
export function BookingChat({ id, role }: BookingChatProps) {
  const isVisible = useIsFocused();
  const booking = useChatBooking(id, role);
  const thread = useThread(id, isVisible);

  const isMissing = isBookingMissing(booking) || isBookingMissing(thread.query);
  if (booking.data && thread.query.data && !isMissing) {
    return <OpenChat chat={booking.data} role={role} thread={thread} isVisible={isVisible} />;
  }

  const error = booking.error ?? thread.query.error;
  const retry = () => {
    void booking.refetch();
    void thread.query.refetch();
  };
  return (
    <View style={{ flex: 1 }}>
      <ChatTopBar />
      <Screen>
        {isMissing ? (
          <ChatMissing role={role} icon="chatbubbles-outline" />
        ) : error ? (
          <ErrorState error={error} onRetry={retry} />
        ) : (
          <Loading />
        )}
      </Screen>
    </View>
  );
}

import { router } from 'expo-router';

import { isSupabaseConfigured } from '@/core/api/backend';
import { chatOpen } from '@/core/domain/bookingRules';
import { blocksSlot } from '@/core/domain/bookingStatus';
import { Button } from '@/shell/ui';

import { useUnread } from '@/pro/kit';
import { useProLang } from '../useProLang';
import { useBookingDetail } from './BookingDetailContext';
import { SideBySide, sideStyle } from './SideBySide';

/** Writing to the client, and calling them. */
export function ContactRow() {
  const { tx } = useProLang();
  const { booking, openChat } = useBookingDetail();
  const { id, status } = booking;
  const unread = useUnread().data?.[id] ?? 0;
  if (!chatOpen(booking) && unread === 0) return null;
  return (
    <SideBySide>
      {isSupabaseConfigured && blocksSlot(status) && (
        <Button
          variant="danger"
          icon="call-outline"
          title={tx.call}
          onPress={() => router.push({ pathname: '/call/[id]', params: { id } })}
          style={sideStyle}
        />
      )}
      <Button
        variant="danger"
        icon="chatbubble-ellipses-outline"
        title={unread > 0 ? tx.messageUnread(unread) : tx.message}
        onPress={openChat}
        style={sideStyle}
      />
    </SideBySide>
  );
}

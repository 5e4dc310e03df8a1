/*
 * Collects the account's bookings as customer and as professional and sums up each chat by its
 * last message and unread count. Nothing is stored: both methods work the figures out from the
 * store at each call, so they follow markRead at once.
 */
import type { MessagesApi } from '@/core/api/contract';
import type { Booking } from '@/core/api/records';
import { compareInstants } from '../store/compareInstants';
import { demoExactNow } from '../seed/demoTexts';
import type { DemoFrame } from '../frame';

/** All chats of the account at a glance; without an account there are none. */
export function demoConversations({
  store,
  currentUserId,
}: DemoFrame): Pick<MessagesApi, 'conversations' | 'unreadCounts'> {
  const myBookings = (): readonly Booking[] => {
    const userId = currentUserId();
    return userId ? [...store.bookingsOfCustomer(userId), ...store.bookingsOfPro(userId)] : [];
  };
  const unreadOf = (bookingId: string): number => store.unreadCount(bookingId, currentUserId());

  return {
    conversations: async () =>
      myBookings()
        .flatMap(({ id, professional_id }) => {
          const last = store.messagesOf(id).at(-1);
          // A booking in which nobody has written has no chat to show.
          if (!last) return [];
          // The professional is described whichever side is asking, so a professional finds their
          // own name here.
          const professional = store.professional(professional_id);
          return {
            booking_id: id,
            unread: unreadOf(id),
            last_body: demoExactNow(last.body),
            last_from_me: last.sender_id === currentUserId(),
            last_at: last.created_at,
            professional_id: professional?.id ?? null,
            professional_display_name: professional?.display_name ?? null,
            professional_avatar_path: professional?.avatar_path ?? null,
          };
        })
        .sort((a, b) => compareInstants(b.last_at, a.last_at)),

    // Chats without unread messages are left out, so a missing id means zero.
    unreadCounts: async () =>
      Object.fromEntries(
        myBookings()
          .map(({ id }) => [id, unreadOf(id)] as const)
          .filter(([, unread]) => unread > 0),
      ),
  };
}

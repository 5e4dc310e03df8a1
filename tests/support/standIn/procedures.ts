/*
 * Turns a procedure's name and its p_ parameters into a call on BackendApi. The caller looks the
 * name up in the record, hands over the parsed request body, an api bound to the signed-in account
 * and that account's id, and replies with what the promise yields. Nothing is caught here, so a
 * failing call reaches the caller unchanged. Since `given` is typed never, each entry can declare
 * its own parameters, and the caller has to cast.
 */
import type { BackendApi } from '@/core/api/contract';

/**
 * A stored procedure as pages call it, for the account that is signed in there. Each says which
 * parameters it reads.
 */
export type Procedure = (given: never, api: BackendApi, userId: string) => Promise<unknown>;

interface OfOffer {
  p_professional_service_id: string;
  p_address_id: string;
  p_quantity: number;
}

interface OfBooking {
  p_booking_id: string;
}

interface OfUrgentRequest {
  p_request_id: string;
}

interface Sent extends OfBooking {
  p_client_id: string;
}

/** Those that journeys need. An older server lacks the others, and the app has to live with that. */
export const procedures: Record<string, Procedure> = {
  get_available_slots: (given: OfOffer & { p_day: string }, { customer }) =>
    customer.getAvailableSlots(given.p_professional_service_id, given.p_day, given.p_quantity),
  quote_booking: (given: OfOffer, { customer }) => customer.quoteBooking(requestOf(given)),
  // Null notes become an empty string before they reach the api; the same holds for urgent
  // requests.
  create_booking: (
    given: OfOffer & {
      p_client_request_id: string;
      p_scheduled_start: string;
      p_notes: string | null;
    },
    { customer },
  ) =>
    customer.createBooking({
      ...requestOf(given),
      requestId: given.p_client_request_id,
      start: given.p_scheduled_start,
      notes: given.p_notes ?? '',
    }),

  pro_list_bookings: (_given, { pro }) => pro.listBookings(),
  pro_respond_booking: (given: OfBooking & { p_accept: boolean; p_reason?: string }, { pro }) =>
    pro.respond(given.p_booking_id, given.p_accept, given.p_reason),

  create_urgent_request: (
    given: { p_service_id: string; p_address_id: string; p_notes: string | null },
    { customer },
  ) => customer.createUrgentRequest(given.p_service_id, given.p_address_id, given.p_notes ?? ''),
  cancel_urgent_request: (given: OfUrgentRequest, { customer }) =>
    customer.cancelUrgentRequest(given.p_request_id),
  pro_list_urgent_requests: (_given, { pro }) => pro.listUrgentRequests(),
  pro_accept_urgent_request: (given: OfUrgentRequest, { pro }) =>
    pro.acceptUrgentRequest(given.p_request_id),

  // The message is wrapped in an object here, while send_booking_location returns the api's result
  // as it is.
  send_booking_message_checked: async (given: Sent & { p_body: string }, { messages }) => ({
    message: await messages.send(given.p_booking_id, given.p_body, given.p_client_id),
  }),
  send_booking_location: (
    given: Sent & { p_latitude: number; p_longitude: number },
    { messages },
  ) =>
    messages.sendLocation(
      given.p_booking_id,
      given.p_latitude,
      given.p_longitude,
      given.p_client_id,
    ),
  // For user "u1" this gives "incoming/u1/", a folder of the user's own to upload into before the
  // chat-video function is called with the file's path.
  chat_video_allowed: async (_given, _api, userId) => ({ incoming: `incoming/${userId}/` }),
  mark_booking_messages_read: (given: OfBooking, { messages }) =>
    messages.markRead(given.p_booking_id),
  my_conversations: (_given, { messages }) => messages.conversations(),
  // A record such as { b1: 2 } becomes [{ booking_id: 'b1', unread: 2 }].
  unread_message_counts: async (_given, { messages }) =>
    Object.entries(await messages.unreadCounts()).map(([booking_id, unread]) => ({
      booking_id,
      unread,
    })),
  booking_block_status: (given: OfBooking, { messages }) =>
    messages.blockStatus(given.p_booking_id),
};

/**
 * Declared after the record that uses it, which works because the entries run only once the module
 * has loaded.
 */
const requestOf = (given: OfOffer) => ({
  offerId: given.p_professional_service_id,
  addressId: given.p_address_id,
  quantity: given.p_quantity,
});

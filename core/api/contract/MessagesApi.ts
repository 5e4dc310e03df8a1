import type { ProfileReportCategory } from '@/core/domain/profileReports';
import type {
  BlockStatus,
  BlockTarget,
  BookingMessage,
  Conversation,
  MessagesPage,
} from '@/core/api/records';

/**
 * A chat belongs to one booking. `clientId` is made once per message by the caller and sent again
 * on every retry, so that the message is stored once.
 */
export interface MessagesApi {
  /** Oldest first: the whole chat, or one page of it. */
  list: (bookingId: string, page?: MessagesPage) => Promise<BookingMessage[]>;
  /** Fails with `CONTACT_BLOCKED` and the kind of contact found. */
  send: (bookingId: string, body: string, clientId?: string) => Promise<BookingMessage>;
  sendLocation: (
    bookingId: string,
    latitude: number,
    longitude: number,
    clientId?: string,
  ) => Promise<BookingMessage>;
  sendPhoto: (bookingId: string, jpeg: Uint8Array, clientId: string) => Promise<BookingMessage>;
  sendVideo: (
    bookingId: string,
    video: Uint8Array | Blob,
    extension: 'mp4' | 'mov',
    durationMs: number,
    clientId: string,
  ) => Promise<BookingMessage>;
  /** Addresses by path, good for an hour. */
  photoUrls: (paths: readonly string[]) => Promise<Record<string, string>>;
  videoUrls: (paths: readonly string[]) => Promise<Record<string, string>>;
  markRead: (bookingId: string) => Promise<void>;
  conversations: () => Promise<Conversation[]>;
  /** By booking id. */
  unreadCounts: () => Promise<Record<string, number>>;

  /** Marks this user as present; never fails. */
  touch: () => Promise<void>;
  peerSeen: (bookingId: string) => Promise<string | null>;
  /** Null: unknown. */
  peerCallReachable: (bookingId: string) => Promise<boolean | null>;
  myCallReady: () => Promise<boolean | null>;

  blockStatus: (bookingId: string) => Promise<BlockStatus>;
  block: (bookingId: string) => Promise<BlockStatus>;
  unblock: (bookingId: string) => Promise<BlockStatus>;
  accountBlockStatus: (target: BlockTarget) => Promise<BlockStatus>;
  blockAccount: (target: BlockTarget) => Promise<BlockStatus>;
  unblockAccount: (target: BlockTarget) => Promise<BlockStatus>;
  reportProfile: (
    target: BlockTarget,
    category: ProfileReportCategory,
    description: string,
  ) => Promise<unknown>;
}

export type MessageKind = 'text' | 'photo' | 'video' | 'location' | 'call';
export type CallOutcome = 'answered' | 'missed' | 'cancelled' | 'declined';

/** A message of a booking's chat, written only by the backend. */
export interface BookingMessage {
  id: string;
  booking_id: string;
  sender_id: string;
  sender_role: 'customer' | 'professional';
  /** Kinds other than text carry a short French label. */
  body: string;
  created_at: string;
  read_at: string | null;
  /** The sender's own id for the message, so that a resent one is stored once. */
  client_id: string | null;
  /** Missing: a text. */
  kind?: MessageKind;
  photo_path?: string | null;
  video_path?: string | null;
  video_duration_ms?: number | null;
  latitude?: number | null;
  longitude?: number | null;
  call_id?: string | null;
  call_outcome?: CallOutcome | null;
  call_seconds?: number | null;
  call_video?: boolean | null;
}

/** The newest messages of a chat, or the newest of those before one that is known. */
export interface MessagesPage {
  limit: number;
  before?: Pick<BookingMessage, 'id' | 'created_at'>;
}

/** One per booking that has messages. */
export interface Conversation {
  booking_id: string;
  unread: number;
  last_body: string | null;
  last_from_me: boolean;
  last_at: string;
  professional_id: string | null;
  professional_display_name: string | null;
  professional_avatar_path: string | null;
}

/**
 * Whom a block or a profile report is about: a professional, a client of the professional's book,
 * or the other party of a booking.
 */
export interface BlockTarget {
  kind: 'professional' | 'client' | 'booking';
  id: string;
}

/** "blocked": by the other party. */
export type BlockStatus = 'none' | 'blocked' | 'blocked_by_me';

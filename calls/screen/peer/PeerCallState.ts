import type { BookingCall, CallContext } from '@/core/api/records';
import type { CameraFacing } from '@/platform/types';

export type CallPhase =
  | 'loading'
  | 'signin'
  | 'error'
  | 'idle'
  | 'notAllowed'
  | 'incoming'
  | 'calling'
  | 'connecting'
  | 'active'
  | 'ended';

export type CallOutcome = 'declined' | 'busy' | 'ended' | 'missed' | 'error';

/** A text of the call screen, or the code of an error that the app has a text for. */
export type CallNote =
  | { text: 'failed' | 'unreachable' | 'micDenied' | Exclude<CallOutcome, 'error'> }
  | { code: string };

export interface PeerCallState {
  phase: CallPhase;
  /** Of the last call. */
  outcome: { kind: CallOutcome; secs: number } | null;
  note: CallNote | null;
  context: CallContext | null;
  call: BookingCall | null;
  isVideo: boolean;
  /** The other phone rings. */
  isRinging: boolean;
  connectedAt: number | null;
  isMuted: boolean;
  canSwitchSpeaker: boolean;
  isSpeakerOn: boolean;
  isCameraOn: boolean;
  facing: CameraFacing;
  isCameraDenied: boolean;
  isPeerCameraOn: boolean;
  /** The other camera came on while the own one was off. */
  isInvitedToVideo: boolean;
  localVideo: MediaStream | null;
  remoteVideo: MediaStream | null;
  returnsToChat: boolean;
}

/** What belongs to one call, and goes with it. */
export const noMedia = {
  isSpeakerOn: false,
  canSwitchSpeaker: false,
  isCameraOn: false,
  isCameraDenied: false,
  isPeerCameraOn: false,
  isInvitedToVideo: false,
  localVideo: null,
  remoteVideo: null,
} satisfies Partial<PeerCallState>;

export const firstState: PeerCallState = {
  phase: 'loading',
  outcome: null,
  note: null,
  context: null,
  call: null,
  isVideo: false,
  isRinging: false,
  connectedAt: null,
  isMuted: false,
  facing: 'user',
  returnsToChat: false,
  ...noMedia,
};

export const isInCall = (phase: CallPhase): boolean =>
  phase === 'calling' || phase === 'connecting' || phase === 'active';

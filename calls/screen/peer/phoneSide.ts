import {
  beginNativeCallUi,
  endNativeCallUi,
  nativeCallUiConnected,
  nativeCallUiMuted,
  type NativeCallUiHandlers,
} from '@/calls/bridge';
import { isRealPhone } from '@/platform/isRealPhone';
import { kavoCalls } from '@/platform/kavoCalls';

/** What a call needs of the phone beside the media: its call screen, and where the sound goes. */
export interface PhoneSide {
  /** Answers whether the sound can be moved to the loudspeaker. */
  hold: (
    callId: string,
    display: { name: string; video: boolean; outgoing: boolean },
    handlers: NativeCallUiHandlers,
  ) => Promise<boolean>;
  connected: (callId: string) => void;
  muted: (callId: string, muted: boolean) => void;
  /** Answers whether it was moved. */
  switchSpeaker: (on: boolean) => Promise<boolean>;
  release: (callId: string) => void;
}

const ignore = () => {};

/** On an emulator and in a browser a call needs none of this. */
export const phoneSide: PhoneSide = {
  hold: async (callId, display, handlers) => {
    if (!isRealPhone) return false;
    await kavoCalls?.beginNativeCallAudio?.(callId);
    await beginNativeCallUi(callId, handlers, display);
    return Boolean(kavoCalls?.setNativeCallSpeaker);
  },
  connected: nativeCallUiConnected,
  muted: nativeCallUiMuted,
  switchSpeaker: async (on) => {
    try {
      await kavoCalls?.setNativeCallSpeaker?.(on);
      return true;
    } catch {
      return false;
    }
  },
  release: (callId) => {
    if (!isRealPhone) return;
    kavoCalls?.setNativeCallSpeaker?.(false).catch(ignore);
    endNativeCallUi(callId);
    kavoCalls?.endNativeCallAudio?.(callId).catch(ignore);
  },
};

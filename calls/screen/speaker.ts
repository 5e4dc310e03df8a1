import { kavoCalls } from '@/platform/kavoCalls';

/** The loudspeaker during a call on the web page. A build without that part has none to switch. */
export const webCallSpeaker = {
  isThere: (): boolean => {
    try {
      return kavoCalls?.hasSpeakerRoute?.() === true;
    } catch {
      return false;
    }
  },
  set: (on: boolean): void => {
    try {
      kavoCalls?.setSpeaker?.(on);
    } catch {
      // The call goes on where it is heard now.
    }
  },
};

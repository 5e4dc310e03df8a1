import type { MediaPermissions } from './types';

/** A browser only asks when the device is opened. */
async function canOpen(wish: MediaStreamConstraints): Promise<boolean> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia(wish);
    stream.getTracks().forEach((track) => track.stop());
    return true;
  } catch {
    return false;
  }
}

export const mediaPermissions: MediaPermissions = {
  microphone: () => canOpen({ audio: true }),
  camera: () => canOpen({ video: true }),
};

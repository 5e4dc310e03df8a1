import { cameraWish } from './cameraWish';
import type { PeerMedia } from './types';

const ask = (wish: MediaStreamConstraints) => navigator.mediaDevices.getUserMedia(wish);

/** Null in a browser without it, or on a page served without encryption. */
export const peerMedia = (): PeerMedia | null => {
  const { RTCPeerConnection, navigator } = window as Partial<Window & typeof globalThis>;
  // Typed as always there.
  const devices = navigator?.mediaDevices as MediaDevices | undefined;
  if (!RTCPeerConnection || !devices) return null;
  return {
    microphone: () => ask({ audio: true }),
    camera: (facing) => ask({ video: cameraWish(facing) }),
    connect: (iceServers) => new RTCPeerConnection({ iceServers }),
    streamOf: (track) => new MediaStream([track]),
    release: (stream) => stream.getTracks().forEach((track) => track.stop()),
    hear: (track) => {
      const player = new Audio();
      player.srcObject = new MediaStream([track]);
      // The user has pressed a button to get here, which is what browsers wait for.
      player.play().catch(() => {});
      return () => {
        player.srcObject = null;
      };
    },
  };
};

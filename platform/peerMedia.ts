import type * as Package from 'react-native-webrtc';

import { cameraWish } from './cameraWish';
import { optionalModule } from './optionalModule';
import type { PeerMedia } from './types';

/** Null in a build without the native part. Loaded at the first call only. */
export const peerMedia = (): PeerMedia | null => {
  const found = optionalModule(() => require('react-native-webrtc') as typeof Package);
  if (!found) return null;
  const { mediaDevices, MediaStream: Stream, RTCPeerConnection: Connection } = found;
  // The package follows the browsers' interface, but has types of its own.
  return {
    microphone: async () => (await mediaDevices.getUserMedia({ audio: true })) as never,
    camera: async (facing) =>
      (await mediaDevices.getUserMedia({ video: cameraWish(facing) })) as never,
    connect: (iceServers) => new Connection({ iceServers } as never) as never,
    streamOf: (track) => new Stream([track as never]) as never,
    release: (stream) => (stream as unknown as Package.MediaStream).release(),
    // Phones play it by themselves.
    hear: () => () => {},
  };
};

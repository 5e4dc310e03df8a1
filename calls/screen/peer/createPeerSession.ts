import type { CallSignal } from '@/core/api/records';
import {
  CALL_DATA_CHANNEL,
  camMessage,
  icePayload,
  readCamMessage,
  readIce,
  readSdp,
  sdpPayload,
  type IcePayload,
} from '@/core/domain/callSignals';
import type { CameraFacing, PeerMedia } from '@/platform/types';

export interface PeerSessionParts {
  media: PeerMedia;
  iceServers: RTCIceServer[];
  microphone: MediaStream;
  /** Whose own signals come back and are to be ignored. */
  userId: string;
  /** The caller asks for a place for video, also in a voice call; the callee finds it in the offer. */
  isCaller: boolean;
  send: (kind: CallSignal['kind'], payload: object) => void;
  onConnected: () => void;
  onFailed: () => void;
  onRemoteVideo: (stream: MediaStream) => void;
  onPeerCamera: (isOn: boolean) => void;
}

/**
 * The sound and the picture between two devices. Either side can turn its camera on, off or round at
 * any time, without a new agreement between them.
 */
export function createPeerSession(parts: PeerSessionParts) {
  const { media, microphone, userId, isCaller, send } = parts;
  const connection = media.connect(parts.iceServers);
  const channel = connection.createDataChannel(CALL_DATA_CHANNEL.label, CALL_DATA_CHANNEL);
  const handled = new Set<CallSignal['id']>();
  let early: IcePayload[] = [];
  let video: RTCRtpSender | null = null;
  let camera: MediaStream | null = null;
  let remoteVideo: MediaStream | null = null;
  let stopHearing: (() => void) | null = null;
  let isClosed = false;

  for (const track of microphone.getTracks()) connection.addTrack(track, microphone);
  if (isCaller) video = connection.addTransceiver('video', { direction: 'sendrecv' }).sender;

  const tellCamera = () => {
    // Before it opens the state is kept, and told then.
    if (channel.readyState === 'open') channel.send(camMessage(camera !== null));
  };
  channel.addEventListener('open', tellCamera);
  channel.addEventListener('message', ({ data }) => {
    const isOn = readCamMessage(data);
    if (isOn !== null && !isClosed) parts.onPeerCamera(isOn);
  });

  connection.addEventListener('track', ({ track }) => {
    if (isClosed) return;
    if (track.kind === 'video') {
      remoteVideo = media.streamOf(track);
      parts.onRemoteVideo(remoteVideo);
    } else {
      stopHearing?.();
      stopHearing = media.hear(track);
    }
  });
  connection.addEventListener('icecandidate', ({ candidate }) => {
    if (candidate && !isClosed) send('ice', icePayload(candidate.toJSON()));
  });
  connection.addEventListener('connectionstatechange', () => {
    if (isClosed) return;
    if (connection.connectionState === 'connected') parts.onConnected();
    if (connection.connectionState === 'failed') parts.onFailed();
  });

  const putOnAir = (stream: MediaStream | null) =>
    video?.replaceTrack(stream?.getVideoTracks()[0] ?? null).catch(() => {});
  // A candidate that can't be used leaves the others.
  const add = (candidate: IcePayload) => connection.addIceCandidate(candidate).catch(() => {});

  async function handle({ kind, payload }: CallSignal): Promise<void> {
    if (isClosed) return;
    if (kind === 'ice') {
      const candidate = readIce(payload);
      if (!candidate) return;
      if (connection.remoteDescription) await add(candidate);
      else early.push(candidate);
      return;
    }
    const description = readSdp(payload, kind);
    if (!description) return;
    if (kind === 'offer') await acceptOffer(description);
    else if (!connection.remoteDescription) await connection.setRemoteDescription(description);

    const waiting = early;
    early = [];
    for (const candidate of waiting) await add(candidate);
  }

  async function acceptOffer(offer: RTCSessionDescriptionInit): Promise<void> {
    await connection.setRemoteDescription(offer);
    const place = connection
      .getTransceivers()
      .find(({ receiver }) => receiver.track?.kind === 'video');
    if (!video && place) {
      place.direction = 'sendrecv';
      video = place.sender;
      if (camera) await putOnAir(camera);
    }
    const answer = await connection.createAnswer();
    await connection.setLocalDescription(answer);
    send('answer', sdpPayload(answer));
  }

  // One signal after the other, whatever way each has come.
  let turn: Promise<void> = Promise.resolve();

  // Of the wishes made while a camera opens, the last one counts.
  let lastWish = 0;
  let opening: Promise<unknown> = Promise.resolve();

  function wish(): number {
    // At once, although the connection holds it until the next one is there.
    camera?.getTracks().forEach((track) => track.stop());
    return ++lastWish;
  }

  async function film(next: MediaStream | null): Promise<void> {
    const last = camera;
    camera = next;
    tellCamera();
    await putOnAir(next);
    if (last) media.release(last);
  }

  return {
    offer: async (): Promise<void> => {
      const offer = await connection.createOffer({ offerToReceiveAudio: true });
      await connection.setLocalDescription(offer);
      if (!isClosed) send('offer', sdpPayload(offer));
    },

    /** The same signal may come from the channel and from the record. */
    receive: (signal: CallSignal): void => {
      if (isClosed || handled.has(signal.id) || signal.sender_id === userId) return;
      handled.add(signal.id);
      turn = turn
        .then(() => handle(signal))
        .catch((reason: unknown) => {
          if (!isClosed) console.warn('call_signal', signal.kind, reason);
        });
    },

    /** The own picture; null without a camera, undefined when something else is wished by now. */
    turnCameraOn: async (facing: CameraFacing): Promise<MediaStream | null | undefined> => {
      const mine = wish();
      // Many phones open one camera at a time.
      await opening;
      if (isClosed || mine !== lastWish) return undefined;
      const opened = media.camera(facing).catch(() => null);
      opening = opened;
      const stream = await opened;
      if (isClosed || mine !== lastWish) {
        if (stream) media.release(stream);
        return undefined;
      }
      await film(stream);
      return mine === lastWish ? stream : undefined;
    },
    turnCameraOff: async (): Promise<void> => {
      wish();
      await film(null);
    },

    close: (): void => {
      isClosed = true;
      stopHearing?.();
      // Its track goes with the connection.
      if (remoteVideo) media.release(remoteVideo);
      channel.close();
      connection.close();
      if (camera) media.release(camera);
    },
  };
}

export type PeerSession = ReturnType<typeof createPeerSession>;

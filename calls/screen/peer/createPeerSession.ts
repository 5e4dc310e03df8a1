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
  let camera: MediaStreamTrack | null = null;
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
    if (track.kind === 'video') parts.onRemoteVideo(media.streamOf(track));
    else {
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

  const putOnAir = (track: MediaStreamTrack | null) => video?.replaceTrack(track).catch(() => {});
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

  function stopCamera(): void {
    camera?.stop();
    camera = null;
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

    /** The own picture; null when there is no camera to be had. */
    turnCameraOn: async (facing: CameraFacing): Promise<MediaStream | null> => {
      const wasOn = camera !== null;
      // Many phones open one camera at a time.
      stopCamera();
      const stream = await media.camera(facing).catch(() => null);
      const track = stream?.getVideoTracks()[0];
      if (isClosed || !track) {
        stream?.getTracks().forEach((each) => each.stop());
        if (wasOn && !isClosed) {
          await putOnAir(null);
          tellCamera();
        }
        return null;
      }
      camera = track;
      await putOnAir(track);
      tellCamera();
      return media.streamOf(track);
    },
    turnCameraOff: async (): Promise<void> => {
      stopCamera();
      tellCamera();
      await putOnAir(null);
    },

    close: (): void => {
      isClosed = true;
      stopCamera();
      stopHearing?.();
      channel.close();
      connection.close();
    },
  };
}

export type PeerSession = ReturnType<typeof createPeerSession>;

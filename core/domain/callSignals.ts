/** Both phones create the call's data channel themselves, so it is never announced. */
export const CALL_DATA_CHANNEL = { label: 'kavo', negotiated: true, id: 0 } as const;

export interface SdpPayload {
  type: 'offer' | 'answer';
  sdp: string;
}

export interface IcePayload {
  candidate: string;
  sdpMid: string | null;
  sdpMLineIndex: number | null;
  /** Absent rather than null: some phones refuse a null. */
  usernameFragment?: string;
}

type Fields = Readonly<Record<string, unknown>>;

const fieldsOf = (value: unknown): Fields | null =>
  typeof value === 'object' && value !== null ? (value as Fields) : null;

const isFilled = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** Refuses a malformed payload before it is sent. */
export function sdpPayload(input: unknown): SdpPayload {
  const { type, sdp } = fieldsOf(input) ?? {};
  if ((type !== 'offer' && type !== 'answer') || !isFilled(sdp)) throw new Error('VALIDATION');
  return { type, sdp };
}

export function icePayload(input: unknown): IcePayload {
  const { candidate, sdpMid, sdpMLineIndex, usernameFragment } = fieldsOf(input) ?? {};
  if (typeof candidate !== 'string') throw new Error('VALIDATION');
  return {
    candidate,
    sdpMid: typeof sdpMid === 'string' ? sdpMid : null,
    sdpMLineIndex: typeof sdpMLineIndex === 'number' ? sdpMLineIndex : null,
    ...(typeof usernameFragment === 'string' && { usernameFragment }),
  };
}

/** The signal's kind decides the type, whatever the payload says. */
export function readSdp(payload: unknown, type: SdpPayload['type']): SdpPayload | null {
  const sdp = fieldsOf(payload)?.sdp;
  return isFilled(sdp) ? { type, sdp } : null;
}

export function readIce(payload: unknown): IcePayload | null {
  if (typeof fieldsOf(payload)?.candidate !== 'string') return null;
  const ice = icePayload(payload);
  return ice.sdpMid === null && ice.sdpMLineIndex === null ? null : ice;
}

/** Tells the other phone whether our camera is on. */
export const camMessage = (cam: boolean): string => JSON.stringify({ cam });

export function readCamMessage(data: unknown): boolean | null {
  if (typeof data !== 'string') return null;
  try {
    const cam = fieldsOf(JSON.parse(data))?.cam;
    return typeof cam === 'boolean' ? cam : null;
  } catch {
    return null;
  }
}

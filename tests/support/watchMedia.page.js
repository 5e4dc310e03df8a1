// Runs in the page as it stands here, before the app does.
window.watched = {
  connections: [],
  tracks: [],
  isRefused: false,

  /** "audio" or "video", as the browser counts it: bytesReceived, framesDecoded… */
  async received(kind, count) {
    const report = await this.connections.at(-1)?.getStats();
    const rows = [...(report?.values() ?? [])];
    return rows.find((row) => row.type === 'inbound-rtp' && row.kind === kind)?.[count] ?? 0;
  },
  openDevices() {
    return this.tracks.filter((track) => track.readyState === 'live').length;
  },
};

window.RTCPeerConnection = class extends RTCPeerConnection {
  constructor(configuration) {
    super(configuration);
    window.watched.connections.push(this);
  }
};

const openDevice = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
navigator.mediaDevices.getUserMedia = async (wish) => {
  if (window.watched.isRefused) throw new DOMException('Refused', 'NotAllowedError');
  const stream = await openDevice(wish);
  window.watched.tracks.push(...stream.getTracks());
  return stream;
};

import type { VideoFrame as VideoFrameComponent } from './types';

export const VideoFrame: VideoFrameComponent = ({ address }) => (
  <video
    src={address}
    controls
    autoPlay
    playsInline
    style={{ flex: 1, minHeight: 0, width: '100%', objectFit: 'contain', background: '#000' }}
  />
);

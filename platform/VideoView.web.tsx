import { useEffect, useRef } from 'react';

import type { VideoView as VideoViewComponent } from './types';

export const VideoView: VideoViewComponent = ({ stream, isMirrored = false }) => {
  const video = useRef<HTMLVideoElement>(null);
  useEffect(() => {
    if (video.current) video.current.srcObject = stream;
  }, [stream]);
  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        objectFit: 'cover',
        transform: isMirrored ? 'scaleX(-1)' : undefined,
      }}
    />
  );
};

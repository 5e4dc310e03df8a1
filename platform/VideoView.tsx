import type * as Package from 'react-native-webrtc';
import { StyleSheet } from 'react-native';

import { optionalModule } from './optionalModule';
import type { VideoView as VideoViewComponent } from './types';

const View = optionalModule(() => (require('react-native-webrtc') as typeof Package).RTCView);

export const VideoView: VideoViewComponent = ({ stream, isMirrored = false, isAbove = false }) =>
  View && (
    <View
      streamURL={(stream as unknown as Package.MediaStream).toURL()}
      mirror={isMirrored}
      objectFit="cover"
      zOrder={isAbove ? 1 : 0}
      style={StyleSheet.absoluteFill}
    />
  );

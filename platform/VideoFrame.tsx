import { NativeWebView } from './nativeWebView';
import type { VideoFrame as VideoFrameComponent } from './types';

/** A page with the phone's own player, which needs no further native part. */
const pageOf = (address: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html, body { margin: 0; height: 100%; background: #000 }
video { width: 100%; height: 100%; object-fit: contain }</style>
<video src="${address.replace(/"/g, '&quot;')}" controls autoplay playsinline></video>`;

export const VideoFrame: VideoFrameComponent = ({ address }) =>
  NativeWebView && (
    <NativeWebView
      source={{ html: pageOf(address) }}
      originWhitelist={['*']}
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      allowsFullscreenVideo
      style={{ flex: 1, backgroundColor: '#000000' }}
    />
  );

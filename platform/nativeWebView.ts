import { optionalModule } from './optionalModule';

export const NativeWebView = optionalModule(
  () => (require('react-native-webview') as typeof import('react-native-webview')).WebView,
);

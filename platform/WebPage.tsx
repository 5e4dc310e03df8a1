import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useMemo,
  useRef,
  type ReactNode,
} from 'react';
import { View } from 'react-native';
import type WebView from 'react-native-webview';

import { NativeWebView as Native } from './nativeWebView';
import type { WebPage as WebPageComponent } from './types';

/** Safe inside a script, also for the line ends that only texts may hold. */
const asScript = (text: string) =>
  JSON.stringify(text)
    .replace(/\u2028/g, '\\u2028')
    .replace(/\u2029/g, '\\u2029');

/** Without the native part a page fails like one without a network. */
function MissingPage({
  onFailure,
  children,
}: {
  onFailure?: (status: null) => void;
  children: ReactNode;
}) {
  const tell = useEffectEvent(() => onFailure?.(null));
  useEffect(() => tell(), []);
  return children;
}

export const WebPage: WebPageComponent = ({
  ref,
  source: { uri, form, headers },
  startScript,
  userAgentSuffix,
  mayLoad,
  onMessage,
  onLoadStart,
  onLoadEnd,
  onFailure,
  onMove,
  isFixed = false,
  background,
  title,
}) => {
  const view = useRef<WebView>(null);
  // A new object would load the page again.
  const source = useMemo(
    () => ({ uri, headers, ...(form !== undefined && { method: 'POST', body: form }) }),
    [uri, form, headers],
  );

  useImperativeHandle(ref, () => ({
    send: (text) =>
      view.current?.injectJavaScript(
        `window.dispatchEvent(new MessageEvent('message', { data: ${asScript(text)} })); true;`,
      ),
    run: (script) => view.current?.injectJavaScript(script),
    goBack: () => view.current?.goBack(),
    reload: () => view.current?.reload(),
  }));

  const blank = <View style={{ flex: 1, backgroundColor: background }} />;
  if (!Native) return <MissingPage onFailure={onFailure}>{blank}</MissingPage>;
  return (
    <Native
      ref={view}
      source={source}
      aria-label={title}
      style={{ flex: 1, backgroundColor: background }}
      injectedJavaScriptBeforeContentLoaded={startScript}
      applicationNameForUserAgent={userAgentSuffix}
      // The library hands what is not listed here to the phone's browser before it asks us.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) =>
        // Android does not say which, and never asks about the web pages of a frame.
        mayLoad({ address: url, isTopFrame: isTopFrame !== false })
      }
      setSupportMultipleWindows={false}
      onMessage={({ nativeEvent }) => onMessage(nativeEvent.data, nativeEvent.url)}
      onLoadStart={onLoadStart}
      onLoadEnd={onLoadEnd}
      onError={() => onFailure?.(null)}
      onHttpError={({ nativeEvent }) => onFailure?.(nativeEvent.statusCode)}
      onNavigationStateChange={({ canGoBack }) => onMove?.(canGoBack)}
      // The system ends a page's process when memory is short, and leaves it white.
      onContentProcessDidTerminate={() => view.current?.reload()}
      onRenderProcessGone={() => onFailure?.(null)}
      startInLoadingState
      renderLoading={() => blank}
      renderError={() => blank}
      // A page may hold frames of other sites.
      mediaCapturePermissionGrantType="grantIfSameHostElsePrompt"
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      allowsPictureInPictureMediaPlayback={false}
      javaScriptEnabled
      domStorageEnabled
      sharedCookiesEnabled
      thirdPartyCookiesEnabled={false}
      geolocationEnabled={!isFixed}
      hideKeyboardAccessoryView
      automaticallyAdjustContentInsets={false}
      contentInsetAdjustmentBehavior="never"
      allowsBackForwardNavigationGestures={!isFixed}
      pullToRefreshEnabled={!isFixed}
      scrollEnabled={!isFixed}
      bounces={!isFixed}
      overScrollMode={isFixed ? 'never' : 'always'}
    />
  );
};

import { useEffect, useEffectEvent, useId, useImperativeHandle, useRef } from 'react';

import type { WebPage as WebPageComponent, WebPageSource } from './types';

/** For the page's site, by name: a frame that a form is posted into has no address of its own. */
const allowed = ['camera', 'microphone', 'autoplay', 'fullscreen', 'geolocation'];

const originOf = (address: string) => new URL(address, window.location.href).origin;

/** A site may answer nobody but its own pages: one that is there speaks up soon after it has loaded. */
const SILENCE_MS = 3000;

/**
 * A frame loads an error as it loads a page, and doesn't tell which. Whether its site can be reached
 * can be asked.
 */
function whenUnreachable(uri: string, loaded: Promise<void>, tell: () => void): () => void {
  const request = new AbortController();
  let silence: ReturnType<typeof setTimeout> | undefined;
  fetch(`${originOf(uri)}/favicon.ico`, {
    method: 'HEAD',
    mode: 'no-cors',
    cache: 'no-store',
    signal: request.signal,
  }).catch(async () => {
    await loaded;
    if (!request.signal.aborted) silence = setTimeout(tell, SILENCE_MS);
  });
  return () => {
    request.abort();
    clearTimeout(silence);
  };
}

/** Only a form of our own can post into a frame. */
function postForm({ uri, form = '' }: WebPageSource, frameName: string) {
  const element = document.createElement('form');
  element.method = 'POST';
  element.action = uri;
  element.target = frameName;
  for (const [name, value] of new URLSearchParams(form)) {
    const field = document.createElement('input');
    field.type = 'hidden';
    field.name = name;
    field.value = value;
    element.append(field);
  }
  document.body.append(element);
  element.submit();
  element.remove();
}

export const WebPage: WebPageComponent = ({
  ref,
  source,
  onMessage,
  onLoadStart,
  onLoadEnd,
  onFailure,
  speaksFirst = false,
  background,
  title,
}) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const name = useId();
  const { uri, form } = source;

  const load = () => {
    onLoadStart?.();
    if (form !== undefined) postForm({ uri, form }, name);
    else if (frame.current) frame.current.src = uri;
  };
  const open = useEffectEvent(load);
  const hasSpoken = useRef(false);
  const hearLoaded = useRef(() => {});
  const failIfSilent = useEffectEvent(() => {
    if (!hasSpoken.current) onFailure?.(null);
  });
  useEffect(() => {
    hasSpoken.current = false;
    const loaded = new Promise<void>((resolve) => (hearLoaded.current = resolve));
    open();
    return speaksFirst ? whenUnreachable(uri, loaded, () => failIfSilent()) : undefined;
  }, [uri, form, speaksFirst]);

  const receive = useEffectEvent((event: MessageEvent) => {
    if (event.source !== frame.current?.contentWindow) return;
    hasSpoken.current = true;
    if (typeof event.data === 'string') onMessage(event.data, event.origin);
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  useImperativeHandle(ref, () => ({
    // To that site alone, wherever the frame has gone meanwhile.
    send: (text) => frame.current?.contentWindow?.postMessage(text, originOf(uri)),
    run: () => {},
    goBack: () => window.history.back(),
    reload: load,
  }));

  return (
    <iframe
      ref={frame}
      name={name}
      title={title}
      allow={allowed.map((feature) => `${feature} ${originOf(uri)}`).join('; ')}
      // Neither away from the app nor into windows of its own.
      sandbox="allow-scripts allow-same-origin allow-forms allow-downloads"
      onLoad={() => {
        hearLoaded.current();
        onLoadEnd?.();
      }}
      style={{ flex: 1, width: '100%', border: 0, background }}
    />
  );
};

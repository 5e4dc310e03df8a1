import { useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, Platform, View, type ViewProps } from 'react-native';

import { T, type TProps } from './T';

type MaybeText = string | false | null | undefined;

/**
 * What a phone reads aloud without being asked: after what it is saying, or over it when `urgent`.
 * Neither system does it for `role="alert"`, and only Android for `aria-live`; a browser reads both.
 */
function say(text: MaybeText, urgent = false): void {
  if (!text || Platform.OS === 'web') return;
  const options = urgent ? { priority: 'high' as const } : { queue: true };
  AccessibilityInfo.announceForAccessibilityWithOptions(text, options);
}

/** Browsers read aloud what changes inside. */
export const liveRegion: ViewProps = Platform.OS === 'web' ? { 'aria-live': 'polite' } : {};

/** For what comes up with a text of its own. Browsers want it in a `liveRegion`, or an "alert". */
export function useSayAloud(text: MaybeText, urgent = false): void {
  useEffect(() => say(text, urgent), [text, urgent]);
}

export interface SpokenProps extends Omit<TProps, 'children'> {
  text: MaybeText;
  /** Read aloud as it comes up, too. */
  atOnce?: boolean;
}

/**
 * A text that is read aloud whenever it changes. Leave it in place while there is none: a browser
 * hears only of changes inside of what it knows.
 */
export function Spoken({ text, atOnce = false, ...look }: SpokenProps) {
  const last = useRef(atOnce ? null : text);
  useEffect(() => {
    if (text !== last.current) say(text);
    last.current = text;
  }, [text]);

  const isHidden = useIsNewRegion(atOnce);
  const shown = text ? (
    <T {...look} aria-hidden={isHidden || undefined}>
      {text}
    </T>
  ) : null;
  if (Platform.OS !== 'web') return shown;
  return (
    <View {...liveRegion} style={{ display: 'contents' }}>
      {shown}
    </View>
  );
}

const REGION_MS = 100;

/** True for as long as a browser takes to know a region: what is in it from the start is not read. */
function useIsNewRegion(matters: boolean): boolean {
  const [isNew, setIsNew] = useState(matters && Platform.OS === 'web');
  useEffect(() => {
    if (!isNew) return;
    const timer = setTimeout(() => setIsNew(false), REGION_MS);
    return () => clearTimeout(timer);
  }, [isNew]);
  return isNew;
}

import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { useReducedMotion } from '@/shell/theme';
import { liveRegion, useSayAloud } from '@/shell/ui';

export interface TypingDotsProps {
  color: string;
  label: string;
}

const APART_MS = 160;
const MOVE_MS = 320;
const PAUSE_MS = 200;

// Not with the library that animates the app's menu: a browser would load it at the start.
const move = (value: Animated.Value, toValue: number, easing: (step: number) => number) =>
  Animated.timing(value, {
    toValue,
    easing,
    duration: MOVE_MS,
    useNativeDriver: Platform.OS !== 'web',
  });

export function TypingDots({ color, label }: TypingDotsProps) {
  useSayAloud(label);
  return (
    <View accessible accessibilityRole="text" aria-label={label} {...liveRegion} style={styles.row}>
      {[0, 1, 2].map((place) => (
        <Dot key={place} place={place} color={color} />
      ))}
    </View>
  );
}

/** Each dot's turn takes as long, so that they stay apart. */
function Dot({ place, color }: { place: number; color: string }) {
  const isStill = useReducedMotion();
  const [height] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (isStill) return;
    const turns = Animated.loop(
      Animated.sequence([
        Animated.delay(place * APART_MS),
        move(height, 1, Easing.out(Easing.quad)),
        move(height, 0, Easing.in(Easing.quad)),
        Animated.delay((2 - place) * APART_MS + PAUSE_MS),
      ]),
    );
    turns.start();
    return () => turns.stop();
  }, [height, place, isStill]);

  const from = (start: number, end: number) =>
    height.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  return (
    <Animated.View
      style={[
        styles.dot,
        {
          backgroundColor: color,
          opacity: from(0.35, 1),
          transform: [{ translateY: from(0, -4) }],
        },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  row: { height: 18, flexDirection: 'row', alignItems: 'center', gap: 5 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});

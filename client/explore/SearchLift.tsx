import type { ReactNode } from 'react';
import { StyleSheet, type LayoutChangeEvent } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

export interface SearchLiftProps {
  progress: SharedValue<number>;
  onLayout: (event: LayoutChangeEvent) => void;
  children: ReactNode;
}

/** Raises the search field above the veil. */
export function SearchLift({ progress, onLayout, children }: SearchLiftProps) {
  const lifted = useAnimatedStyle(() => {
    const p = progress.get();
    return {
      transform: [{ scale: 1 + 0.015 * p }],
      boxShadow: `0px 14px 30px rgba(0, 0, 0, ${0.18 * p})`,
    };
  });
  return (
    <Animated.View onLayout={onLayout} style={[styles.field, lifted]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  field: { zIndex: 2, elevation: 2, marginBottom: 16, borderRadius: 17 },
});

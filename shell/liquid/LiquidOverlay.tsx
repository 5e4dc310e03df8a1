import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  Easing,
  ReduceMotion,
  useAnimatedProps,
  useDerivedValue,
  useSharedValue,
  withTiming,
  type EasingFunction,
  type SharedValue,
} from 'react-native-reanimated';
import Svg, { Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';
import { scheduleOnRN } from 'react-native-worklets';

import { useTheme } from '@/shell/theme';

import { liquidFrame, type LiquidFrame } from './liquidShape';
import { provideLiquid, type LiquidRequest } from './liquidSwitch';
import { DRAIN_MS, FILL_MS, runLiquid } from './runLiquid';

const AnimatedPath = Animated.createAnimatedComponent(Path);

const liquidColors = {
  light: {
    top: '#F6CDDB',
    bottom: '#E59AB6',
    rim: 'rgba(150,45,90,0.13)',
    shade: 'rgba(140,40,85,0.24)',
    drop: 0.08,
  },
  dark: {
    top: '#F7F4F5',
    bottom: '#E2DBDF',
    rim: 'rgba(110,90,100,0.12)',
    shade: 'rgba(100,80,92,0.22)',
    drop: 0.3,
  },
};

/** Mounted once, above every screen; it draws nothing until `liquidSwitch` is called. */
export function LiquidOverlay() {
  const [request, setRequest] = useState<LiquidRequest | null>(null);
  const fill = useSharedValue(0);
  const drain = useSharedValue(0);

  useEffect(() => provideLiquid(setRequest), []);

  useEffect(() => {
    if (!request) return;
    fill.set(0);
    drain.set(0);
    return runLiquid(
      request,
      {
        fill: (onEnd) => play(fill, FILL_MS, Easing.inOut(Easing.quad), onEnd),
        drain: (onEnd) => {
          // Not yet full when the animation was too late to be waited for.
          fill.set(1);
          play(drain, DRAIN_MS, Easing.in(Easing.cubic), onEnd);
        },
      },
      () => setRequest(null),
    );
  }, [request, fill, drain]);

  return request && <Liquid rises={request.direction === 'up'} fill={fill} drain={drain} />;
}

function play(
  progress: SharedValue<number>,
  duration: number,
  easing: EasingFunction,
  onEnd: () => void,
) {
  progress.set(
    // Whoever wants less motion gets no liquid at all; that was asked before.
    withTiming(1, { duration, easing, reduceMotion: ReduceMotion.Never }, (isFinished) => {
      'worklet';
      if (isFinished) scheduleOnRN(onEnd);
    }),
  );
}

interface LiquidProps {
  rises: boolean;
  fill: SharedValue<number>;
  drain: SharedValue<number>;
}

function Liquid({ rises, fill, drain }: LiquidProps) {
  const { scheme } = useTheme();
  const { width, height } = useWindowDimensions();
  const colors = liquidColors[scheme];

  const frame = useDerivedValue(() => liquidFrame(width, height, fill.get(), drain.get()));
  const body = usePathOf(frame, 'body');
  const rim = usePathOf(frame, 'rim');
  const shade = usePathOf(frame, 'shade');
  const spec = usePathOf(frame, 'spec');
  const dripSpec = usePathOf(frame, 'dripSpec');
  const shine = usePathOf(frame, 'shine');

  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, rises && styles.upsideDown]}>
      <Svg width={width} height={height}>
        <Defs>
          <LinearGradient id="liquid" x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor={colors.top} />
            <Stop offset="1" stopColor={colors.bottom} />
          </LinearGradient>
        </Defs>
        <G y={8}>
          <AnimatedPath animatedProps={body} fill="#000000" fillOpacity={0.7 * colors.drop} />
        </G>
        <G y={3}>
          <AnimatedPath animatedProps={body} fill="#000000" fillOpacity={colors.drop} />
        </G>
        <AnimatedPath animatedProps={body} fill="url(#liquid)" />
        <G fill="none" strokeLinecap="round" strokeLinejoin="round">
          <AnimatedPath animatedProps={rim} stroke={colors.rim} strokeWidth={20} />
          <AnimatedPath animatedProps={shade} stroke={colors.shade} strokeWidth={3.5} />
          <G stroke="#FFFFFF">
            <AnimatedPath animatedProps={spec} strokeOpacity={0.12} strokeWidth={7} />
            <AnimatedPath animatedProps={spec} strokeOpacity={0.85} strokeWidth={2} />
            <AnimatedPath animatedProps={dripSpec} strokeOpacity={0.75} strokeWidth={2.2} />
          </G>
        </G>
        <AnimatedPath animatedProps={shine} fill="#FFFFFF" />
      </Svg>
    </View>
  );
}

const usePathOf = (frame: SharedValue<LiquidFrame>, layer: keyof LiquidFrame) =>
  useAnimatedProps(() => ({ d: frame.get()[layer] }));

const styles = StyleSheet.create({
  upsideDown: { transform: [{ scaleY: -1 }] },
});

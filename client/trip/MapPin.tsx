import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

import { makeStyles, useReducedMotion } from '@/shell/theme';
import { Icon, type IconName } from '@/shell/ui';

const SIZE = 36;
const GLIDE_MS = 900;

export interface MapPinProps {
  icon: IconName;
  /** Its middle on the map. */
  x: number;
  y: number;
  /** A person's: where they are, or were a while ago. */
  tone?: 'live' | 'old';
}

/** Glides to each new place. */
export function MapPin({ icon, x, y, tone }: MapPinProps) {
  const styles = useStyles();
  const isStill = useReducedMotion();
  const [place] = useState(() => new Animated.ValueXY({ x, y }));

  useEffect(() => {
    if (isStill) {
      place.setValue({ x, y });
      return;
    }
    const glide = Animated.timing(place, {
      toValue: { x, y },
      duration: GLIDE_MS,
      useNativeDriver: Platform.OS !== 'web',
    });
    glide.start();
    return () => glide.stop();
  }, [x, y, isStill, place]);

  return (
    <Animated.View
      aria-hidden
      style={[
        styles.pin,
        tone && styles[tone],
        { transform: [{ translateX: place.x }, { translateY: place.y }] },
      ]}
    >
      <Icon name={icon} size={18} color={tone === 'live' ? 'textOnAccent' : 'text'} />
    </Animated.View>
  );
}

const useStyles = makeStyles((colors) => ({
  pin: {
    position: 'absolute',
    left: -SIZE / 2,
    top: -SIZE / 2,
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderRadius: SIZE / 2,
    borderColor: colors.text,
    backgroundColor: colors.surface,
  },
  live: { borderColor: colors.surface, backgroundColor: colors.accent },
  old: { borderColor: colors.textMuted, backgroundColor: colors.surfaceMuted },
}));

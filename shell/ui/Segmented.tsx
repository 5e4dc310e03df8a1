import { useEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';

import { minTouchTarget } from '@/core/domain/theme';
import { side } from '@/core/i18n/direction';
import { useI18n } from '@/core/i18n/I18nProvider';
import { letterScale, makeStyles, useReducedMotion } from '@/shell/theme';

import type { IconName } from './Glyph';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { T } from './T';

export interface SegmentedItem<Value> {
  value: Value;
  label: string;
  icon?: IconName;
}

export interface SegmentedProps<Value> {
  items: readonly SegmentedItem<Value>[];
  value: Value;
  onChange: (value: Value) => void;
  /** What is being chosen; read out, not shown. */
  label: string;
}

export function Segmented<Value>({ items, value, onChange, label }: SegmentedProps<Value>) {
  const styles = useStyles();
  const { rtl } = useI18n();
  const reducedMotion = useReducedMotion();
  const count = Math.max(1, items.length);
  const selected = Math.max(
    0,
    items.findIndex((item) => item.value === value),
  );
  const [position] = useState(() => new Animated.Value(selected));
  const shown = useRef(selected);

  useEffect(() => {
    if (shown.current === selected) return;
    shown.current = selected;
    if (reducedMotion) {
      position.setValue(selected);
      return;
    }
    Animated.spring(position, {
      toValue: selected,
      speed: 22,
      bounciness: 4,
      useNativeDriver: false,
    }).start();
  }, [selected, reducedMotion, position]);

  const offset = position.interpolate({
    inputRange: [0, count],
    outputRange: ['0%', '100%'],
  });

  return (
    <View role="radiogroup" aria-label={label} style={styles.frame}>
      <View style={styles.track}>
        <Animated.View
          style={[
            styles.pill,
            { width: `${100 / count}%`, [side(rtl ? 'right' : 'left')]: offset },
          ]}
        />
      </View>
      {items.map((item, index) => {
        const checked = item.value === value;
        return (
          <Pressable
            key={index}
            role="radio"
            aria-label={item.label}
            aria-checked={checked}
            onPress={() => onChange(item.value)}
            style={({ pressed }) => [
              styles.item,
              letterScale() > 1.2 && styles.large,
              pressed && !checked && styles.pressed,
            ]}
          >
            {item.icon && <Icon name={item.icon} size={17} color={checked ? 'accent' : 'text'} />}
            <T
              variant="caption"
              color={checked ? 'accent' : 'text'}
              center
              numberOfLines={2}
              maxFontSizeMultiplier={1.5}
              style={styles.label}
            >
              {item.label}
            </T>
          </Pressable>
        );
      })}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  frame: {
    flexDirection: 'row',
    gap: 4,
    padding: 4,
    borderRadius: 18,
    backgroundColor: colors.surfaceMuted,
  },
  track: { position: 'absolute', top: 4, bottom: 4, start: 4, end: 4, pointerEvents: 'none' },
  pill: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    borderRadius: 14,
    // In the dark theme a shadow alone does not set it off.
    borderWidth: 1,
    borderColor: colors.border,
    backgroundColor: colors.surface,
    shadowColor: '#4A1730',
    shadowOpacity: 0.1,
    shadowRadius: 6,
    shadowOffset: { width: 0, height: 2 },
    elevation: 1,
  },
  item: {
    flex: 1,
    minHeight: minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 7,
    paddingHorizontal: 5,
    borderRadius: 14,
  },
  // The word has the whole width, and stays in one piece.
  large: { flexDirection: 'column', gap: 2, paddingVertical: 6 },
  pressed: { opacity: 0.7 },
  label: { flexShrink: 1 },
}));

import { Image, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { radius, spacing } from '@/core/domain/theme';
import type { WalletTheme } from '@/core/domain/walletThemes';
import { Press, T } from '@/shell/ui';
import { leftToRight } from '@/shell/ui/leftToRight';

import { FOUNDER_IMAGE_RATIO, founderImage } from './founderImage';
import { MONOGRAM_BOX, MONOGRAM_LEFT_PATH, MONOGRAM_RIGHT_PATH } from './monogram';

const MONOGRAM_WIDTH = 44;
const STAMPS = 5;
const FILLED_STAMPS = 2;

export interface ThumbProps {
  th: WalletTheme;
  name: string;
  selected: boolean;
  locked: boolean;
  onPress: () => void;
}

/** A card design in small, in its own colours whatever the theme. */
export function Thumb({ th, name, selected, locked, onPress }: ThumbProps) {
  const image = founderImage(th.id);
  return (
    <Press
      role="radio"
      aria-label={name}
      aria-checked={selected}
      aria-selected={selected}
      aria-disabled={locked}
      disabled={locked}
      onPress={onPress}
      style={[styles.tile, locked && styles.locked]}
    >
      {/* A wallet shows the card this way round in every language. */}
      <View
        {...leftToRight.props}
        style={[styles.card, { backgroundColor: th.bg }, selected && styles.selected]}
      >
        {image && (
          <Image
            aria-hidden
            accessible={false}
            source={image}
            resizeMode="cover"
            style={styles.image}
          />
        )}
        <Svg
          width={MONOGRAM_WIDTH}
          height={(MONOGRAM_WIDTH * MONOGRAM_BOX.height) / MONOGRAM_BOX.width}
          viewBox={`0 0 ${MONOGRAM_BOX.width} ${MONOGRAM_BOX.height}`}
        >
          <Path d={MONOGRAM_LEFT_PATH} fill={th.text} />
          <Path d={MONOGRAM_RIGHT_PATH} fill={th.text} />
        </Svg>
        {th.founder && (
          <T maxFontSizeMultiplier={1} style={[styles.founder, { color: th.text }]}>
            KAVO FOUNDER
          </T>
        )}
        <View style={[styles.band, { backgroundColor: th.strip }]}>
          {Array.from({ length: STAMPS }, (_, index) => (
            <View
              key={index}
              style={[
                styles.stamp,
                { borderColor: th.stamp },
                index < FILLED_STAMPS && { backgroundColor: th.stamp },
              ]}
            />
          ))}
        </View>
      </View>
      <T variant={selected ? 'bodyStrong' : 'small'} center style={styles.name}>
        {name}
      </T>
    </Press>
  );
}

const styles = StyleSheet.create({
  tile: { width: '47%', gap: spacing.xs },
  locked: { opacity: 0.45 },
  card: {
    ...leftToRight.style,
    gap: spacing.sm,
    padding: spacing.md,
    borderWidth: 1,
    borderColor: '#D9D4D6',
    borderRadius: radius.lg,
    overflow: 'hidden',
  },
  // The thicker border takes its room from the spacing, so that the card keeps its size.
  selected: { borderWidth: 3, borderColor: '#4E1530', padding: spacing.md - 2 },
  image: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: 0,
    height: '100%',
    aspectRatio: FOUNDER_IMAGE_RATIO,
  },
  founder: { alignSelf: 'flex-start', fontSize: 8, lineHeight: 12, letterSpacing: 1 },
  band: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 6,
    padding: 6,
    borderRadius: radius.sm,
  },
  stamp: { width: 11, height: 11, borderWidth: 1.5, borderRadius: 5.5 },
  name: { fontSize: 14, lineHeight: 20 },
});

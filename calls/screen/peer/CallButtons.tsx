/*
 * Draws the button shapes of the call screen: a wide pill, a round disc with its words beneath,
 * and a plain link. They hold no state; look and action come from the props, and each passes its
 * label both as visible text and as the name for screen readers. Colours come from callColors, so
 * the buttons stay the same in any theme.
 */
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { Glyph, Press, T, type IconName } from '@/shell/ui';

import { callColors } from './callColors';

interface PillProps {
  icon: IconName;
  label: string;
  color: string;
  /** Dark letters, on a light colour. */
  dark?: boolean;
  onPress: () => void;
}

export function Pill({ icon, label, color, dark = false, onPress }: PillProps) {
  const ink = dark ? callColors.dark : callColors.text;
  return (
    <Press
      role="button"
      aria-label={label}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: color }]}
    >
      <Glyph name={icon} size={22} color={ink} />
      <T variant="bodyStrong" numberOfLines={1} adjustsFontSizeToFit style={{ color: ink }}>
        {label}
      </T>
    </Press>
  );
}

interface RoundProps {
  icon: IconName;
  label: string;
  color?: string;
  /**
   * Left out for a button that does not toggle, which then reports no pressed state at all, rather
   * than "not pressed".
   */
  pressed?: boolean;
  big?: boolean;
  /** The look of a phone that is put down. */
  rotate?: boolean;
  onPress: () => void;
}

export function Round({
  icon,
  label,
  color,
  pressed,
  big = false,
  rotate = false,
  onPress,
}: RoundProps) {
  const size = big ? 76 : 62;
  // Only a toggle without a colour of its own turns light; a red disc stays red even when pressed.
  // The icon has to turn dark along with it, or white would be lost on the light disc.
  const isLight = pressed === true && !color;
  // Half the size as radius makes a circle: 76 gives 38, 62 gives 31.
  const disc = {
    width: size,
    height: size,
    borderRadius: size / 2,
    backgroundColor: color ?? (isLight ? callColors.light : callColors.disc),
  };
  return (
    <Press
      role="button"
      aria-label={label}
      aria-pressed={pressed}
      accessibilityState={{ selected: pressed }}
      onPress={onPress}
      style={styles.round}
    >
      <View style={[styles.disc, disc]}>
        <Glyph
          name={icon}
          size={big ? 34 : 28}
          color={isLight ? callColors.dark : callColors.text}
          style={rotate && styles.putDown}
        />
      </View>
      <T variant="small" center numberOfLines={2} adjustsFontSizeToFit style={styles.label}>
        {label}
      </T>
    </Press>
  );
}

interface TextLinkProps {
  icon: IconName;
  label: string;
  onPress: () => void;
}

export function TextLink({ icon, label, onPress }: TextLinkProps) {
  return (
    <Press role="button" aria-label={label} onPress={onPress} style={styles.link}>
      <Glyph name={icon} size={18} color={callColors.text} />
      <T style={styles.label}>{label}</T>
    </Press>
  );
}

/**
 * Round buttons start from a basis of 0 and grow alike, so they share a row evenly between 78 and
 * 112. Five of them need at least 390 plus gaps, so in a row 360 wide that may wrap, some move to
 * a second line.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
    paddingHorizontal: spacing.xl,
    borderRadius: 28,
  },
  round: {
    flexGrow: 1,
    flexBasis: 0,
    // Room for the longest word: on a small phone they take two rows.
    minWidth: 78,
    maxWidth: 112,
    alignItems: 'center',
    gap: spacing.sm,
  },
  disc: { alignItems: 'center', justifyContent: 'center' },
  putDown: { transform: [{ rotate: '135deg' }] },
  label: { color: callColors.text },
  link: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.sm,
  },
});

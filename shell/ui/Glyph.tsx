import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export type IconName = ComponentProps<typeof Ionicons>['name'];

export const isIconName = (name: string | null | undefined): name is IconName =>
  typeof name === 'string' && Object.hasOwn(Ionicons.glyphMap, name);

interface GlyphProps {
  name: IconName;
  size: number;
  /** A colour value; screens use `Icon`, which takes a palette key. */
  color: string;
  style?: StyleProp<TextStyle>;
}

/** An icon in any colour. Never read out: what stands beside it says the same in words. */
export function Glyph({ name, size, color, style }: GlyphProps) {
  return (
    <Ionicons
      name={name}
      size={size}
      color={color}
      style={style}
      aria-hidden
      accessible={false}
      accessibilityElementsHidden
      importantForAccessibility="no-hide-descendants"
    />
  );
}

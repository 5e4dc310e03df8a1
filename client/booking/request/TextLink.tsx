/*
 * Renders underlined text that acts as a button, with a touch area larger than the text itself.
 * The visible title doubles as the spoken name unless `label` is given.
 */
import { StyleSheet } from 'react-native';

import { minTouchTarget } from '@/core/domain/theme';
import { Pressable, T } from '@/shell/ui';

export interface TextLinkProps {
  title: string;
  /** When the title says too little by itself. */
  label?: string;
  onPress: () => void;
}

export function TextLink({ title, label = title, onPress }: TextLinkProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <T variant="caption" color="accent" style={styles.text}>
        {title}
      </T>
    </Pressable>
  );
}

/**
 * `flex-start` keeps the link as wide as its text instead of stretching it across the column.
 */
const styles = StyleSheet.create({
  link: { minHeight: minTouchTarget, alignSelf: 'flex-start', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  text: { textDecorationLine: 'underline' },
});

import type { ReactNode } from 'react';
import { View } from 'react-native';

import { makeStyles } from '@/shell/theme';
import { T } from '@/shell/ui';

export interface BubbleProps {
  own: boolean;
  /** The time and whether it was seen; empty for none. */
  meta: string;
  children: ReactNode;
}

/** Points at its sender with the corner that is not round. */
export function Bubble({ own, meta, children }: BubbleProps) {
  const styles = useStyles();
  return (
    <View style={[styles.bubble, own ? styles.own : styles.peer]}>
      {children}
      {meta !== '' && (
        <T
          variant="caption"
          color={own ? 'textOnButton' : 'textMuted'}
          style={[styles.meta, own && styles.faded]}
        >
          {meta}
        </T>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => {
  const gradient = `linear-gradient(160deg, ${colors.button}, ${colors.buttonPressed})`;
  return {
    bubble: {
      maxWidth: '84%',
      gap: 2,
      paddingHorizontal: 14,
      paddingVertical: 9,
      borderRadius: 22,
    },
    own: {
      alignSelf: 'flex-end',
      borderBottomEndRadius: 4,
      backgroundColor: colors.button,
      // Phones and browsers name the same property differently.
      experimental_backgroundImage: gradient,
      backgroundImage: gradient,
    },
    peer: {
      alignSelf: 'flex-start',
      borderBottomStartRadius: 4,
      borderWidth: 1,
      borderColor: colors.border,
      backgroundColor: colors.surface,
    },
    meta: { alignSelf: 'flex-end', fontSize: 12, lineHeight: 16 },
    faded: { opacity: 0.8 },
  };
});

import { StyleSheet, View } from 'react-native';

import { makeStyles } from '@/shell/theme';
import { T } from '@/shell/ui';

/** Sits on the upper corner of what it is drawn in; nothing for none. */
export function CountBadge({ count }: { count: number }) {
  const styles = useStyles();
  if (count <= 0) return null;
  return (
    <View style={styles.badge}>
      {/* The circle doesn't grow with large letters. */}
      <T variant="caption" color="textOnAccent" maxFontSizeMultiplier={1.2} style={text.count}>
        {count > 9 ? '9+' : count}
      </T>
    </View>
  );
}

const text = StyleSheet.create({ count: { fontSize: 11, lineHeight: 18 } });

const useStyles = makeStyles((colors) => ({
  badge: {
    position: 'absolute',
    top: -4,
    end: -4,
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 9,
    backgroundColor: colors.accent,
  },
}));

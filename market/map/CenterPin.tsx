import { StyleSheet, View } from 'react-native';

import { makeStyles } from '@/shell/theme';
import { Icon } from '@/shell/ui';

const PIN_SIZE = 40;

/** Its tip and its shadow mark the middle of the box that it fills. */
export function CenterPin({ lifted }: { lifted: boolean }) {
  const styles = useStyles();
  return (
    <View style={styles.box} aria-hidden>
      <View style={[styles.shadow, lifted && styles.shadowLifted]} />
      <View style={[styles.pin, lifted && styles.pinLifted]}>
        <Icon name="location" size={PIN_SIZE} color="accent" />
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  box: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  shadow: {
    width: 10,
    height: 4,
    borderRadius: 5,
    backgroundColor: colors.text,
    opacity: 0.2,
  },
  shadowLifted: { opacity: 0.35 },
  // Out of the flow, so that both parts are centred on the same spot.
  pin: {
    position: 'absolute',
    width: PIN_SIZE,
    height: PIN_SIZE,
    transform: [{ translateY: -PIN_SIZE / 2 }],
  },
  pinLifted: { transform: [{ translateY: -PIN_SIZE / 2 - 12 }] },
}));

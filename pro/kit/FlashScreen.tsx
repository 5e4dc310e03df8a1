import { StyleSheet, View } from 'react-native';

import { elevation, radius, spacing } from '@/core/domain/theme';
import { Screen, type ScreenProps } from '@/shell/ui';

import type { Flash } from './useFlash';

/** A page so long that what was saved must be said wherever the reader is. */
export function FlashScreen({ flash, ...screen }: ScreenProps & { flash: Flash }) {
  return (
    <View style={styles.screen}>
      <Screen {...screen} />
      {flash.view && <View style={styles.flash}>{flash.view}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  flash: {
    position: 'absolute',
    top: spacing.sm,
    start: spacing.lg,
    end: spacing.lg,
    borderRadius: radius.lg,
    pointerEvents: 'none',
    ...elevation.card,
  },
});

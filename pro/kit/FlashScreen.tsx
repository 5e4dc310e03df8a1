import { StyleSheet, View } from 'react-native';

import { elevation, radius, spacing } from '@/core/domain/theme';
import { Screen, type ScreenProps } from '@/shell/ui';
import { useSideEdge } from '@/shell/ui/useSideEdge';

import type { Flash } from './useFlash';

/** A page so long that what was saved must be said wherever the reader is. */
export function FlashScreen({ flash, ...screen }: ScreenProps & { flash: Flash }) {
  const side = useSideEdge() + spacing.lg;
  return (
    <View style={styles.screen}>
      <Screen {...screen} />
      {flash.view && <View style={[styles.flash, { start: side, end: side }]}>{flash.view}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  flash: {
    position: 'absolute',
    top: spacing.sm,
    borderRadius: radius.lg,
    pointerEvents: 'none',
    ...elevation.card,
  },
});

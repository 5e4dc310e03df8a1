import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { makeStyles, useLayout } from '@/shell/theme';
import { Button } from '@/shell/ui';
import { useSideEdge } from '@/shell/ui/useSideEdge';

import { useAgendaLang } from '../useAgendaLang';

/** Floats over the corner of the day. */
export function AddButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const { tx } = useAgendaLang();
  const { width, reading } = useLayout();
  const edge = useSideEdge();
  return (
    <View style={[styles.corner, { end: Math.max(edge + spacing.lg, (width - reading) / 2) }]}>
      <Button icon="add" title={tx.add} accessibilityLabel={tx.addTitle} onPress={onPress} />
    </View>
  );
}

const useStyles = makeStyles(() => ({
  corner: { position: 'absolute', bottom: spacing.lg },
}));

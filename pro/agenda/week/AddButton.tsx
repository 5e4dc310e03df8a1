import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { Button } from '@/shell/ui';

import { useAgendaLang } from '../useAgendaLang';

/** Floats over the corner of the day. */
export function AddButton({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const { tx } = useAgendaLang();
  return (
    <View style={styles.corner}>
      <Button icon="add" title={tx.add} accessibilityLabel={tx.addTitle} onPress={onPress} />
    </View>
  );
}

const useStyles = makeStyles(() => ({
  corner: { position: 'absolute', bottom: spacing.lg, end: spacing.lg },
}));

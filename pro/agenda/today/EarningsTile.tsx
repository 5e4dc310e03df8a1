import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { Card, Icon, T } from '@/shell/ui';
import { forwardChevron } from '@/shell/ui/forwardChevron';

import { useAgendaLang } from '../useAgendaLang';

/** Leads to the earnings, and shows no amount: a client may be looking on. */
export function EarningsTile({ go }: { go: (href: string) => void }) {
  const styles = useStyles();
  const { tx, rtl } = useAgendaLang();
  return (
    <Card onPress={() => go('/pro/revenus')} style={styles.tile}>
      <View style={styles.texts}>
        <T variant="small" color="textMuted">
          {tx.monthEarnings}
        </T>
        <T variant="heading">{tx.seeDetail}</T>
      </View>
      <Icon name={forwardChevron(rtl)} size={18} color="textMuted" />
    </Card>
  );
}

const useStyles = makeStyles(() => ({
  tile: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  texts: { flex: 1 },
}));

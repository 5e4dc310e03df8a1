import { View } from 'react-native';

import type { ProBookingView } from '@/core/api/records';
import { elevation, spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { Button, Eyebrow, T } from '@/shell/ui';

import { useProCatalog } from '@/pro/kit';
import { useAgendaLang } from '../useAgendaLang';

export interface TodoCardProps {
  /** The most urgent first. */
  requests: readonly ProBookingView[];
  go: (href: string) => void;
}

/** The requests that wait for an answer. */
export function TodoCard({ requests, go }: TodoCardProps) {
  const styles = useStyles();
  const { tx } = useAgendaLang();
  const { serviceName } = useProCatalog();

  if (requests.length === 0) {
    return (
      <View role="summary" style={styles.card}>
        <Eyebrow text={tx.todoNow} />
        <T variant="heading">{tx.nothingTodo}</T>
        <T variant="small" color="textMuted">
          {tx.waiting(0)}
        </T>
      </View>
    );
  }
  const names = [...new Set(requests.slice(0, 3).map(serviceName))].join(' · ');
  return (
    <View role="summary" style={[styles.card, styles.waiting]}>
      <Eyebrow text={tx.todoNow} />
      <T variant="display">{tx.newRequests(requests.length)}</T>
      <T>{`${names}. ${tx.answerFast}`}</T>
      <Button
        variant="strong"
        title={tx.seeRequests}
        onPress={() => go('/pro/demandes')}
        style={styles.button}
      />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  card: {
    gap: spacing.xs,
    padding: spacing.lg,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: 24,
    backgroundColor: colors.surface,
    ...elevation.card,
  },
  waiting: { borderStartWidth: 6, borderStartColor: colors.button },
  button: { marginTop: spacing.sm },
}));

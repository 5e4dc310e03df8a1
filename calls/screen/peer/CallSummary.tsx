/*
 * Sums up a finished call in one or two cells, the time or the reason and the appointment, and
 * draws nothing for a call that ended in an error.
 */
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { T } from '@/shell/ui';

import { totalTime } from './callClock';
import { callColors } from './callColors';
import type { PeerCallState } from './PeerCallState';
import type { CallView } from './useCallView';

/** How long it was, and for which appointment. */
export function CallSummary({ state, view }: { state: PeerCallState; view: CallView }) {
  const { outcome } = state;
  const { tx, noteText, appointment, isDone } = view;
  // The check on `outcome` also lets the lines below read its kind and secs without a null test.
  if (!isDone || !outcome || outcome.kind === 'error') return null;
  // Only 'ended' has a length to show: 65 seconds read "1:05". For 'missed' or 'busy' a dash
  // stands there, with the note as its label.
  const hasTalked = outcome.kind === 'ended';
  return (
    <View style={styles.row}>
      <Cell
        value={hasTalked ? totalTime(outcome.secs) : '—'}
        label={hasTalked ? tx.duration : noteText}
      />
      {appointment ? <Cell value={appointment} label={tx.appointment} /> : null}
    </View>
  );
}

function Cell({ value, label }: { value: string; label: string }) {
  return (
    <View style={styles.cell}>
      <T variant="bodyStrong" center style={styles.value}>
        {value}
      </T>
      <T variant="small" center style={styles.label}>
        {label}
      </T>
    </View>
  );
}

/**
 * With flex 1 two cells halve the row, and a single one fills it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm },
  cell: {
    flex: 1,
    gap: spacing.xs,
    padding: spacing.md,
    borderRadius: 18,
    backgroundColor: callColors.faint,
  },
  value: { color: callColors.text },
  label: { color: callColors.dimmed },
});

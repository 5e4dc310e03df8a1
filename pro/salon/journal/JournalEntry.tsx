import { View } from 'react-native';

import type { ActionLogEntry } from '@/core/api/records';
import { radius, spacing } from '@/core/domain/theme';
import { useLang } from '@/pro/kit';
import { makeStyles } from '@/shell/theme';
import { T } from '@/shell/ui';

import type { JournalTexts } from './journalText';

export interface JournalEntryProps {
  entry: ActionLogEntry;
  line: JournalTexts['line'];
  /** At an end of the card that all entries make up. */
  isFirst: boolean;
  isLast: boolean;
}

export function JournalEntry({ entry, line, isFirst, isLast }: JournalEntryProps) {
  const styles = useStyles();
  const { stamp } = useLang();
  const { action, details, at, actor } = entry;
  return (
    <View accessible style={[styles.entry, isFirst && styles.first, isLast && styles.last]}>
      {/* An old entry may come without its facts. */}
      <T>{line(action, details ?? {}, stamp)}</T>
      <T variant="small" color="textMuted">{`${stamp(at)} · ${actor ?? '—'}`}</T>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  entry: {
    gap: 2,
    paddingVertical: spacing.md,
    paddingHorizontal: spacing.lg,
    borderColor: colors.border,
    borderStartWidth: 1,
    borderEndWidth: 1,
    borderBottomWidth: 1,
    backgroundColor: colors.surface,
  },
  first: { borderTopWidth: 1, borderTopStartRadius: radius.xl, borderTopEndRadius: radius.xl },
  last: { borderBottomStartRadius: radius.xl, borderBottomEndRadius: radius.xl },
}));

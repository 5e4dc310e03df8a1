import { useState } from 'react';
import { View } from 'react-native';

import { useRules } from '@/market/settings/useSettings';
import { radius, spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { Pressable, T } from '@/shell/ui';

import { useProLang } from '../useProLang';

export function AnswerRules() {
  const styles = useStyles();
  const { tx } = useProLang();
  const rules = useRules();
  const [isOpen, setIsOpen] = useState(false);

  return (
    <View style={styles.box}>
      <View style={styles.head}>
        <T variant="small" style={styles.rule}>
          {tx.ruleShort}
        </T>
        <Pressable
          role="button"
          aria-expanded={isOpen}
          hitSlop={10}
          onPress={() => setIsOpen(!isOpen)}
        >
          <T variant="bodyStrong" color="accent">
            {isOpen ? tx.less : tx.more}
          </T>
        </Pressable>
      </View>
      {isOpen && (
        <>
          <T variant="small" color="textMuted">
            {tx.respondRule(rules.pending_response_cutoff_hours, rules.dispute_window_days)}
          </T>
          <T variant="small" color="textMuted">
            {tx.sub}
          </T>
        </>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  box: {
    gap: spacing.sm,
    padding: spacing.lg,
    borderRadius: radius.lg,
    backgroundColor: colors.surfaceMuted,
  },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sm },
  rule: { flexGrow: 1, flexShrink: 1 },
}));

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { minTouchTarget, spacing } from '@/core/domain/theme';
import { Panel } from '@/pro/kit';
import { Icon, Pressable, T } from '@/shell/ui';

export interface FoldProps {
  title: string;
  open: boolean;
  onToggle: () => void;
  /** Gone while it is closed, with what was typed into them. */
  children: ReactNode;
  /** Inside a card, instead of one of its own. */
  flat?: boolean;
}

/** A section whose owner opens and closes it. */
export function Fold({ title, open, onToggle, children, flat = false }: FoldProps) {
  const content = (
    <>
      <Pressable role="button" aria-expanded={open} onPress={onToggle} style={styles.head}>
        <T
          variant={flat ? 'bodyStrong' : 'heading'}
          color={flat ? 'accent' : 'text'}
          style={styles.title}
        >
          {title}
        </T>
        <Icon name={open ? 'chevron-up' : 'chevron-down'} size={18} color="accent" />
      </Pressable>
      {open && children}
    </>
  );
  return flat ? <View style={styles.flat}>{content}</View> : <Panel>{content}</Panel>;
}

const styles = StyleSheet.create({
  head: {
    minHeight: minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
  title: { flex: 1 },
  flat: { gap: spacing.sm },
});

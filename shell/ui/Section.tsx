import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { roomForWords } from '@/shell/theme';

import { T } from './T';

export interface SectionProps {
  title: string;
  hint?: string;
  /** At the end of the title line, or below it when the letters are large. */
  action?: ReactNode;
  children?: ReactNode;
}

export function Section({ title, hint, action, children }: SectionProps) {
  return (
    <View style={styles.section}>
      <View style={styles.line}>
        <View style={[styles.titles, roomForWords(130)]}>
          <T variant="heading" role="heading">
            {title}
          </T>
          {hint ? (
            <T variant="small" color="textMuted">
              {hint}
            </T>
          ) : null}
        </View>
        {action}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: spacing.xl, gap: spacing.md },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', gap: spacing.sm },
  titles: { flex: 1 },
});

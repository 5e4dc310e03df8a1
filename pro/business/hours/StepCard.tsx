import type { ReactNode } from 'react';
import { View } from 'react-native';

import { radius, spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { Card, T } from '@/shell/ui';

export interface StepCardProps {
  title: string;
  help?: string;
  /** The place of the card among the steps. */
  step?: number;
  children: ReactNode;
}

export function StepCard({ title, help, step, children }: StepCardProps) {
  const styles = useStyles();
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        {step !== undefined && (
          <View style={styles.step} aria-hidden>
            <T variant="caption" color="accent" center>
              {step}
            </T>
          </View>
        )}
        <T variant="heading" role="heading" style={styles.title}>
          {title}
        </T>
      </View>
      {help ? (
        <T variant="small" color="textMuted">
          {help}
        </T>
      ) : null}
      {children}
    </Card>
  );
}

const useStyles = makeStyles((colors) => ({
  card: { gap: spacing.md },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  step: {
    minWidth: 28,
    minHeight: 28,
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.accentSoft,
  },
  title: { flex: 1 },
}));

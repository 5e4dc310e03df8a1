import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { usePro } from '@/pro/kit';
import { makeStyles } from '@/shell/theme';
import { Button, Icon, T } from '@/shell/ui';

export interface ValidatedRowProps {
  title: string;
  subtitle?: string;
  /** Its content shows on demand; otherwise always. */
  edit?: boolean;
  children: ReactNode;
}

/** One part of a verified profile. */
export function ValidatedRow({ title, subtitle, edit = false, children }: ValidatedRowProps) {
  const styles = useStyles();
  const { tx } = usePro();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.row}>
      <View style={styles.head}>
        <Icon name="checkmark-circle" color="success" />
        <View style={styles.texts}>
          <T variant="bodyStrong">{title}</T>
          {subtitle ? (
            <T variant="small" color="textMuted">
              {subtitle}
            </T>
          ) : null}
        </View>
        {edit && (
          <Button
            variant="ghost"
            title={tx.common.edit}
            accessibilityLabel={`${tx.common.edit} · ${title}`}
            onPress={() => setIsOpen(!isOpen)}
          />
        )}
      </View>
      {(isOpen || !edit) && children}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  row: {
    gap: spacing.sm,
    paddingTop: spacing.md,
    borderTopWidth: 1,
    borderTopColor: colors.border,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  texts: { flex: 1 },
}));

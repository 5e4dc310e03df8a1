import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { minTouchTarget, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles, useLayout } from '@/shell/theme';
import { HeaderBack, T } from '@/shell/ui';
import { useSideEdge } from '@/shell/ui/useSideEdge';

/** The way back, and who or what the chat is about. */
export function ChatTopBar({ children }: { children?: ReactNode }) {
  const { t } = useI18n();
  const styles = useStyles();
  const { top } = useSafeAreaInsets();
  const edge = useSideEdge();
  const { reading } = useLayout();
  return (
    // With the room around the arrow, it begins where the thread does.
    <View style={[styles.frame, { paddingTop: top, paddingHorizontal: edge + spacing.xs }]}>
      <View style={[styles.bar, { maxWidth: reading }]}>
        <HeaderBack />
        {children ?? (
          <T variant="heading" role="heading" aria-level={1}>
            {t('chat.title')}
          </T>
        )}
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  frame: {
    borderBottomWidth: 1,
    borderBottomColor: colors.border,
    backgroundColor: colors.surface,
  },
  bar: {
    width: '100%',
    minHeight: minTouchTarget + spacing.md,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
  },
}));

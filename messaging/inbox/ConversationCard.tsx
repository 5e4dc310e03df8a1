import type { ReactNode } from 'react';
import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Avatar, Card, Icon, T } from '@/shell/ui';
import { forwardChevron } from '@/shell/ui/forwardChevron';

export interface ConversationCardProps {
  name: string;
  photo?: string | null;
  unread: number;
  label: string;
  onPress: () => void;
  children: ReactNode;
}

export function ConversationCard({
  name,
  photo,
  unread,
  label,
  onPress,
  children,
}: ConversationCardProps) {
  const styles = useStyles();
  const { rtl } = useI18n();
  return (
    <Card onPress={onPress} accessibilityLabel={label} style={styles.card}>
      <Avatar name={name} photo={photo} />
      <View style={styles.texts}>{children}</View>
      {unread > 0 ? (
        <View style={styles.unread}>
          <T variant="caption" color="textOnAccent" maxFontSizeMultiplier={1.2}>
            {unread}
          </T>
        </View>
      ) : (
        <Icon name={forwardChevron(rtl)} size={18} color="textMuted" />
      )}
    </Card>
  );
}

const useStyles = makeStyles((colors) => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  texts: { flex: 1, gap: 2 },
  unread: {
    minWidth: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderRadius: 12,
    backgroundColor: colors.accent,
  },
}));

import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Icon, Pressable, T } from '@/shell/ui';
import { forwardChevron } from '@/shell/ui/forwardChevron';

export interface SuggestionRowProps {
  icon: ReactNode;
  title: string;
  caption: string;
  onPress: () => void;
}

export function SuggestionRow({ icon, title, caption, onPress }: SuggestionRowProps) {
  const { rtl } = useI18n();
  const styles = useStyles();
  return (
    <Pressable
      role="button"
      aria-label={caption === '' ? title : `${title}, ${caption}`}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.circle}>{icon}</View>
      <View style={styles.texts}>
        <T variant="bodyStrong">{title}</T>
        {caption !== '' && (
          <T variant="caption" color="textMuted">
            {caption}
          </T>
        )}
      </View>
      <Icon name={forwardChevron(rtl)} size={16} color="textMuted" />
    </Pressable>
  );
}

const useStyles = makeStyles((colors) => ({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 4,
  },
  pressed: { opacity: 0.6 },
  circle: {
    width: 34,
    height: 34,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.accentSoft,
  },
  texts: { flex: 1 },
}));

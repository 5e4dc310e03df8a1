import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';

import { forwardChevron } from './forwardChevron';
import type { IconName } from './Glyph';
import { Icon } from './Icon';
import { Pressable } from './Pressable';
import { T } from './T';
import { usePressFeedback } from './usePressFeedback';

export interface ListItemProps {
  icon?: IconName;
  title: string;
  subtitle?: string;
  onPress?: () => void;
  /** In place of the chevron. */
  right?: ReactNode;
}

export function ListItem({ icon, title, subtitle, onPress, right }: ListItemProps) {
  const { rtl } = useI18n();
  const feedback = usePressFeedback();
  const content = (
    <>
      {icon && <Icon name={icon} />}
      <View style={styles.texts}>
        <T>{title}</T>
        {subtitle ? (
          <T variant="small" color="textMuted">
            {subtitle}
          </T>
        ) : null}
      </View>
      {right ?? (onPress && <Icon name={forwardChevron(rtl)} size={18} color="textMuted" />)}
    </>
  );
  if (!onPress) return <View style={styles.item}>{content}</View>;
  return (
    <Pressable
      role="button"
      // An element at the end has words of its own, which a label would silence.
      aria-label={right ? undefined : [title, subtitle].filter(Boolean).join(', ')}
      onPress={onPress}
      style={({ pressed }) => [styles.item, feedback(pressed)]}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  item: {
    minHeight: 57,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: spacing.sm,
  },
  texts: { flex: 1 },
});

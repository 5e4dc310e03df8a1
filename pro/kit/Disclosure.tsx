import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { minTouchTarget, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Icon, Pressable, T } from '@/shell/ui';
import { forwardChevron } from '@/shell/ui/forwardChevron';

export interface DisclosureProps {
  title: string;
  subtitle?: string;
  /** Gone while it is closed, with what was typed into them. */
  children: ReactNode;
  /** Read once. */
  initiallyOpen?: boolean;
}

export function Disclosure({ title, subtitle, children, initiallyOpen = false }: DisclosureProps) {
  const { rtl } = useI18n();
  const [isOpen, setIsOpen] = useState(initiallyOpen);
  return (
    <View>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        hitSlop={6}
        onPress={() => setIsOpen(!isOpen)}
        style={({ pressed }) => [styles.head, pressed && styles.pressed]}
      >
        <View style={styles.texts}>
          <T variant="bodyStrong" color="accent">
            {title}
          </T>
          {subtitle ? (
            <T variant="small" color="textMuted">
              {subtitle}
            </T>
          ) : null}
        </View>
        <Icon name={isOpen ? 'chevron-up' : forwardChevron(rtl)} size={18} color="accent" />
      </Pressable>
      {isOpen && <View style={styles.body}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    minHeight: minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
  pressed: { opacity: 0.7 },
  texts: { flex: 1 },
  body: { gap: spacing.sm, paddingTop: spacing.sm },
});

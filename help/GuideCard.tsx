import { StyleSheet, View } from 'react-native';

import { minTouchTarget, spacing } from '@/core/domain/theme';
import type { HelpText } from '@/core/help/helpArticle';
import { Card, Icon, Pressable, T } from '@/shell/ui';

export interface GuideCardProps {
  guide: HelpText;
  open: boolean;
  onToggle: () => void;
}

export function GuideCard({ guide, open, onToggle }: GuideCardProps) {
  return (
    <Card>
      <Pressable role="button" aria-expanded={open} onPress={onToggle} style={styles.head}>
        <View style={styles.texts}>
          <T variant="bodyStrong">{guide.title}</T>
          <T variant="small" color="textMuted">
            {guide.summary}
          </T>
        </View>
        <Icon name={open ? 'remove-outline' : 'add-outline'} />
      </Pressable>
      {open && (
        <View style={styles.steps}>
          {guide.steps.map((step, index) => (
            <View key={step} style={styles.step}>
              <T variant="bodyStrong" color="accent">
                {String(index + 1).padStart(2, '0')}
              </T>
              <T style={styles.texts}>{step}</T>
            </View>
          ))}
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { minHeight: minTouchTarget, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  texts: { flex: 1, gap: 2 },
  steps: { gap: spacing.md, marginTop: spacing.lg },
  step: { flexDirection: 'row', gap: spacing.md },
});

import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import type { HelpAudience } from '@/core/help/helpArticle';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Chip } from '@/shell/ui';

import { helpText } from './helpText';

const choices = [
  ['all', undefined],
  ['client', 'client'],
  ['pro', 'pro'],
] as const;

export interface AudienceChipsProps {
  audience: HelpAudience | undefined;
  onChoose: (audience: HelpAudience | undefined) => void;
}

export function AudienceChips({ audience, onChoose }: AudienceChipsProps) {
  const text = helpText[useI18n().locale];
  return (
    <View style={styles.chips}>
      {choices.map(([label, value]) => (
        <Chip
          key={label}
          label={text[label]}
          selected={audience === value}
          onPress={() => onChoose(value)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, marginVertical: spacing.lg },
});

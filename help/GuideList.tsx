import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import type { HelpText } from '@/core/help/helpArticle';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Empty } from '@/shell/ui';

import { GuideCard } from './GuideCard';
import { helpText } from './helpText';

export interface GuideListProps {
  guides: readonly { id: string; guide: HelpText }[];
  openId: string | undefined;
  onToggle: (id: string) => void;
}

export function GuideList({ guides, openId, onToggle }: GuideListProps) {
  const text = helpText[useI18n().locale];
  if (guides.length === 0) return <Empty title={text.empty} body={text.retry} />;
  return (
    <View style={styles.list}>
      {guides.map(({ id, guide }) => (
        <GuideCard key={id} guide={guide} open={id === openId} onToggle={() => onToggle(id)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: spacing.md, marginBottom: spacing.lg } });

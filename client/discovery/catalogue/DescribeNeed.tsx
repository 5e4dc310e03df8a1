import { useQuery } from '@tanstack/react-query';
import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import type { Category } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Card, Chip, T } from '@/shell/ui';

import { CardTitle } from '@/market/catalogue/CardTitle';
import { visitCatalogue } from '@/market/catalogue/useCategoryVisit';

export interface DescribeNeedProps {
  /** What the client typed; it becomes the notes of the request. */
  need?: string;
  categories: readonly Pick<Category, 'id' | 'name'>[];
}

/** As many characters as the notes of a request hold. */
const NEED_MAX = 1000;

/** For a client who finds no service: a technical visit, by the field of the problem. */
export function DescribeNeed({ need, categories }: DescribeNeedProps) {
  const { t } = useI18n();
  const router = useRouter();
  const { data: services = [] } = useQuery(visitCatalogue());
  const visits = services.filter(({ is_technical_visit }) => is_technical_visit);
  if (visits.length === 0) return null;

  const openVisit = (id: string) =>
    router.push({
      pathname: '/service/[id]',
      params: { id, ...(need && { need: need.slice(0, NEED_MAX) }) },
    });

  return (
    <Card>
      <CardTitle icon="chatbubble-ellipses-outline" title={t('visit.notFoundTitle')} />
      <T color="textMuted">{t('visit.notFoundBody')}</T>
      <View style={styles.chips}>
        {visits.map(({ id, category_id }) => {
          const category = categories.find((other) => other.id === category_id);
          return category && <Chip key={id} label={category.name} onPress={() => openVisit(id)} />;
        })}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});

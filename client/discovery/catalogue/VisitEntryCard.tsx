import { useRouter } from 'expo-router';

import type { Service } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Card, T } from '@/shell/ui';

import { CardTitle } from '@/market/catalogue/CardTitle';

export interface VisitEntryCardProps {
  visit: Pick<Service, 'id'>;
}

/** For a client of the category who cannot tell what is broken. */
export function VisitEntryCard({ visit }: VisitEntryCardProps) {
  const { t } = useI18n();
  const router = useRouter();
  return (
    <Card>
      <CardTitle icon="construct-outline" title={t('visit.entryTitle')} />
      <T color="textMuted">{t('visit.entryBody')}</T>
      <Button
        variant="secondary"
        icon="chatbubble-ellipses-outline"
        title={t('visit.entryCta')}
        onPress={() => router.push({ pathname: '/service/[id]', params: { id: visit.id } })}
      />
    </Card>
  );
}

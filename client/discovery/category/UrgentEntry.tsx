import { useRouter } from 'expo-router';

import { useSettings } from '@/market/settings/useSettings';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Card, T } from '@/shell/ui';

export interface UrgentEntryProps {
  categoryId: string;
}

/** The way to an urgent request, where the platform offers them. */
export function UrgentEntry({ categoryId }: UrgentEntryProps) {
  const { t } = useI18n();
  const router = useRouter();
  const { data: settings } = useSettings();
  if ((settings?.urgent_request_minutes ?? null) === null) return null;
  return (
    <Card>
      <T color="textMuted">{t('urgent.buttonHint')}</T>
      <Button
        variant="urgent"
        icon="flash"
        title={t('urgent.button')}
        onPress={() => router.push({ pathname: '/urgent', params: { categoryId } })}
      />
    </Card>
  );
}

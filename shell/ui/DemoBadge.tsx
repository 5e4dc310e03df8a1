import { useI18n } from '@/core/i18n/I18nProvider';

import { Badge } from './Badge';

export function DemoBadge() {
  const { t } = useI18n();
  return <Badge label={t('demo.fictitious')} tone="warning" icon="flask-outline" />;
}

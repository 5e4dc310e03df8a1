import { useI18n } from '@/core/i18n/I18nProvider';
import { Notice, useErrorMessage } from '@/shell/ui';

import type { useReportMessage } from './useReportMessage';

export function ReportOutcome({ report }: { report: ReturnType<typeof useReportMessage> }) {
  const { t } = useI18n();
  const errorMessage = useErrorMessage();
  if (report.error) return <Notice tone="danger" text={errorMessage(report.error)} />;
  return (
    report.isSuccess && (
      <Notice announce tone="success" icon="flag-outline" text={t('chat.reported')} />
    )
  );
}

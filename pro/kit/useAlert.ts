import { useCallback } from 'react';

import { useI18n } from '@/core/i18n/I18nProvider';
import { showDialog } from '@/platform/dialog';

/** Says something that must not be missed; settles when it is dismissed. */
export function useAlert(): (title: string, message?: string) => Promise<void> {
  const { t } = useI18n();
  return useCallback(
    (title, message) =>
      showDialog({
        title,
        message,
        buttons: [{ label: t('common.close'), answer: undefined, kind: 'cancel' }],
      }),
    [t],
  );
}

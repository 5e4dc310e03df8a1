import { useCallback } from 'react';

import { toApiError } from '@/core/domain/errors';
import { useI18n } from '@/core/i18n/I18nProvider';
import { errorText } from '@/core/i18n/translate';

/** Turns any failure into a sentence for the user. */
export function useErrorMessage(): (failure: unknown) => string {
  const { t } = useI18n();
  return useCallback((failure: unknown) => errorText(t, toApiError(failure).code), [t]);
}

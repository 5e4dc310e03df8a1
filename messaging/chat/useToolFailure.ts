import { toApiError } from '@/core/domain/errors';
import type { TextKey } from '@/core/i18n/dictionaries';
import { useI18n } from '@/core/i18n/I18nProvider';
import { useErrorMessage } from '@/shell/ui';

/** What the tools themselves fail with; all other codes have their text with the errors. */
const OWN_FAILURES: Readonly<Record<string, TextKey>> = {
  CAMERA_DENIED: 'chat.cameraDenied',
  PHOTO_UNREADABLE: 'chat.photoUnreadable',
  LOCATION_DENIED: 'chat.locationDenied',
  LOCATION_UNAVAILABLE: 'home.locationUnavailable',
};

/** Turns a failure of the composer or of its tools into a sentence. */
export function useToolFailure(): (failure: unknown) => string {
  const { t } = useI18n();
  const errorMessage = useErrorMessage();
  return (failure) => {
    const own = OWN_FAILURES[toApiError(failure).code];
    return own ? t(own) : errorMessage(failure);
  };
}

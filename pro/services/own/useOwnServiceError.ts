import { usePro } from '@/pro/kit';
import { useErrorMessage } from '@/shell/ui';

import { dbErrorCode } from './ownServicesApi';
import { ownServicesText } from './ownServicesText';

/** What a refused own service is told: these have sentences of their own. */
export function useOwnServiceError(): (failure: unknown) => string {
  const { dbErrors } = ownServicesText(usePro().locale);
  const errorMessage = useErrorMessage();
  return (failure) => {
    const code = dbErrorCode(failure);
    return Object.hasOwn(dbErrors, code)
      ? dbErrors[code as keyof typeof dbErrors]
      : errorMessage(failure);
  };
}

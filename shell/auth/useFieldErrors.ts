import { useState } from 'react';

import { useI18n } from '@/core/i18n/I18nProvider';
import { isTextKey } from '@/core/i18n/translate';

/** The errors of a form's fields: given as dictionary keys, read as texts. */
export function useFieldErrors<Field extends string>() {
  const { t } = useI18n();
  const [keys, setFieldErrors] = useState<Readonly<Record<string, string>>>({});

  const errorOf = (field: Field): string | undefined => {
    const key = keys[field];
    if (!key) return undefined;
    return t(isTextKey(key) ? key : 'validation.invalid');
  };
  return { errorOf, setFieldErrors };
}

import { formatDate } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { T } from '@/shell/ui';

import type { ThreadDay } from './threadItems';

/** Above the first message of a day. */
export function DayLine({ kind, at }: { kind: ThreadDay['kind']; at: string }) {
  const { t, locale } = useI18n();
  return (
    <T variant="caption" color="textMuted" center role="heading">
      {kind === 'date' ? formatDate(at, locale) : t(`chat.${kind}`)}
    </T>
  );
}

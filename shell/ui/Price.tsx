import { formatMoney } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';

import { T } from './T';

export interface PriceProps {
  cents: number;
  unit?: string;
  prefix?: string;
}

export function Price({ cents, unit, prefix }: PriceProps) {
  const { t, locale } = useI18n();
  return (
    <T variant="bodyStrong">
      {prefix ? (
        <T variant="small" color="textMuted">
          {`${prefix} `}
        </T>
      ) : null}
      {formatMoney(cents, locale)}
      {unit ? (
        <T variant="small" color="textMuted">
          {` ${t('common.perUnit', { unit })}`}
        </T>
      ) : null}
    </T>
  );
}

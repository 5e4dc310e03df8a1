import { ActivityIndicator } from 'react-native';

import { useI18n } from '@/core/i18n/I18nProvider';
import { useTheme } from '@/shell/theme';

import { StatePanel } from './StatePanel';
import { T } from './T';

export interface LoadingProps {
  label?: string;
}

export function Loading({ label }: LoadingProps) {
  const { colors } = useTheme();
  const { t } = useI18n();
  const text = label ?? t('common.loading');
  return (
    <StatePanel role="progressbar" aria-label={text}>
      <ActivityIndicator size="large" color={colors.accent} aria-hidden />
      <T variant="small" color="textMuted" center>
        {text}
      </T>
    </StatePanel>
  );
}

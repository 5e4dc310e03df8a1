import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Notice, T, useErrorMessage } from '@/shell/ui';

import type { AccountBlock } from './useAccountBlock';

export interface BlockQuestionProps {
  name: string;
  pro: boolean;
  toggle: AccountBlock['toggle'];
  onBlocked: () => void;
}

export function BlockQuestion({ name, pro, toggle, onBlocked }: BlockQuestionProps) {
  const { t } = useI18n();
  const errorMessage = useErrorMessage();
  return (
    <>
      <T variant="heading" role="heading">
        {t('profileMenu.blockTitle', { name })}
      </T>
      <T color="textMuted">{t('profileMenu.blockBody')}</T>
      {pro && <T color="textMuted">{t('profileMenu.blockSearch')}</T>}
      {toggle.isError && <Notice tone="danger" text={errorMessage(toggle.error)} />}
      <Button
        variant="danger"
        icon="ban-outline"
        title={t('profileMenu.block')}
        loading={toggle.isPending}
        onPress={() => toggle.mutate(true, { onSuccess: onBlocked })}
      />
    </>
  );
}

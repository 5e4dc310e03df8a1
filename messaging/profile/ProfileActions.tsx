import { View } from 'react-native';

import { useI18n } from '@/core/i18n/I18nProvider';
import { MenuRow, Notice, T, useErrorMessage } from '@/shell/ui';

import { BlockNotice } from './BlockNotice';
import type { AccountBlock } from './useAccountBlock';

export interface ProfileActionsProps {
  name: string;
  block: AccountBlock;
  onBlock: () => void;
  onReport: () => void;
}

export function ProfileActions({ name, block, onBlock, onReport }: ProfileActionsProps) {
  const { t } = useI18n();
  const errorMessage = useErrorMessage();
  const { status, toggle } = block;
  const unblock = () => {
    if (!toggle.isPending) toggle.mutate(false);
  };
  return (
    <>
      <T variant="heading" role="heading" numberOfLines={1}>
        {name}
      </T>
      <View>
        {status === 'none' && (
          <MenuRow
            danger
            icon="ban-outline"
            title={`${t('profileMenu.block')} ${name}`}
            onPress={onBlock}
          />
        )}
        {status === 'blocked_by_me' && (
          <MenuRow icon="ban-outline" title={t('profileMenu.unblock')} onPress={unblock} />
        )}
        <MenuRow
          danger
          last
          icon="flag-outline"
          title={t('profileMenu.report')}
          onPress={onReport}
        />
      </View>
      {status === 'blocked_by_me' && <BlockNotice status={status} />}
      {toggle.isSuccess && status === 'none' && (
        <Notice tone="success" announce text={t('profileMenu.unblocked')} />
      )}
      {toggle.isError && <Notice tone="danger" text={errorMessage(toggle.error)} />}
      <T variant="small" color="textMuted">
        {t('profileMenu.incidentHint')}
      </T>
    </>
  );
}

import type { BlockStatus } from '@/core/api/records';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Notice } from '@/shell/ui';

export interface BlockNoticeProps {
  status: BlockStatus;
}

export function BlockNotice({ status }: BlockNoticeProps) {
  const { t } = useI18n();
  if (status === 'none') return null;
  return status === 'blocked_by_me' ? (
    <Notice tone="neutral" icon="ban-outline" text={t('profileMenu.blockedByMe')} />
  ) : (
    <Notice tone="neutral" text={t('profileMenu.blockedMe')} />
  );
}

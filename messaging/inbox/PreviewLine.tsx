import type { Conversation } from '@/core/api/records';
import { useI18n } from '@/core/i18n/I18nProvider';
import { bidiLine } from '@/shell/theme';
import { T } from '@/shell/ui';

import { usePreview } from './usePreview';

export function PreviewLine({ conversation }: { conversation: Conversation }) {
  const { rtl } = useI18n();
  const { prefix, preview } = usePreview(conversation);
  const isUnread = conversation.unread > 0;
  return (
    <T
      variant={isUnread ? 'bodyStrong' : 'body'}
      color={isUnread ? 'text' : 'textMuted'}
      numberOfLines={2}
    >
      {bidiLine(prefix, preview, rtl)}
    </T>
  );
}

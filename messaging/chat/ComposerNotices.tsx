import { textsFor } from '@/core/domain/featureTexts';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Notice } from '@/shell/ui';

import { useChat } from './ChatContext';
import { proChatText } from './proChatText';
import type { useSendLocation } from './useSendLocation';
import type { useSendMedia } from './useSendMedia';
import { useToolFailure } from './useToolFailure';

export interface ComposerNoticesProps {
  textError: Error | null;
  media: ReturnType<typeof useSendMedia>;
  location: ReturnType<typeof useSendLocation>;
  hasTriedLockedTool: boolean;
}

/** What the composer is doing, and what it could not do. */
export function ComposerNotices({
  textError,
  media,
  location,
  hasTriedLockedTool,
}: ComposerNoticesProps) {
  const { t, locale } = useI18n();
  const { role, rules, isPeerUnreachable, hasTriedCall } = useChat();
  const isPro = role === 'professional';
  return (
    <>
      <Failure error={textError} />
      <Failure error={location.error} />
      {hasTriedLockedTool && !rules.canShareLocation && (
        <Notice announce tone="neutral" icon="lock-closed-outline" text={t('chat.lockedTap')} />
      )}
      {hasTriedCall && rules.isPending && (
        <Notice
          announce
          tone="neutral"
          icon="time-outline"
          text={isPro ? textsFor(proChatText, locale).proLocked : t('chat.waitAccept')}
        />
      )}
      {isPeerUnreachable && rules.canCall && (
        <Notice
          tone="neutral"
          icon="call-outline"
          text={t(isPro ? 'chat.callUnreachableClient' : 'chat.callUnreachablePro')}
        />
      )}
      {media.isSending && (
        <Notice
          tone="neutral"
          icon={media.isSendingVideo ? 'videocam-outline' : 'image-outline'}
          text={t(media.isSendingVideo ? 'chat.videoSending' : 'chat.photoSending')}
        />
      )}
      {location.isSending && (
        <Notice tone="neutral" icon="location-outline" text={t('chat.shareLocation')} />
      )}
      <Failure error={media.error} />
    </>
  );
}

function Failure({ error }: { error: Error | null }) {
  const failureText = useToolFailure();
  return error && <Notice tone="danger" text={failureText(error)} />;
}

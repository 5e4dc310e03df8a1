import type { Conversation } from '@/core/api/records';
import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { inboxPreview } from '@/core/i18n/callTexts';
import { useI18n } from '@/core/i18n/I18nProvider';

/** The last message of a conversation, and who wrote it when that was the user. */
export function usePreview({ last_body, last_from_me }: Conversation) {
  const { t, locale } = useI18n();
  return {
    prefix: last_from_me ? t('inbox.you') : '',
    preview: maskContacts(inboxPreview(last_body ?? '', locale, last_from_me)),
  };
}

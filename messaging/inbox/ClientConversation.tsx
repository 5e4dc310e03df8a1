import { useRouter } from 'expo-router';

import type { Booking, Conversation } from '@/core/api/records';
import { formatDateTime } from '@/core/i18n/formatting';
import { useI18n } from '@/core/i18n/I18nProvider';
import { unreadText } from '@/market/bookings/unreadText';
import { useCatalogNames } from '@/market/catalogue/useCatalogNames';
import { T } from '@/shell/ui';
import { readerLine } from '@/shell/ui/readerLabels';

import { ConversationCard } from './ConversationCard';
import { PreviewLine } from './PreviewLine';
import type { Person } from './useProfessionals';
import { usePreview } from './usePreview';

export interface ClientConversationProps {
  conversation: Conversation;
  booking: Booking;
  /** Missing until found. */
  professional?: Person;
}

export function ClientConversation({
  conversation,
  booking,
  professional,
}: ClientConversationProps) {
  const { t, locale } = useI18n();
  const router = useRouter();
  const names = useCatalogNames();
  const { prefix, preview } = usePreview(conversation);
  const { unread } = conversation;
  const service = names.service(booking.service_id, booking.service_name);
  const name = professional?.name || service;
  const when = formatDateTime(booking.scheduled_start, locale);
  return (
    <ConversationCard
      name={name}
      photo={professional?.photo}
      unread={unread}
      label={readerLine(
        `${name}, ${service}`,
        unread > 0 && unreadText(t, locale, unread),
        prefix + preview,
      )}
      onPress={() =>
        router.push({ pathname: '/booking/messages/[id]', params: { id: booking.id } })
      }
    >
      <T variant="bodyStrong">{name}</T>
      <T variant="small" color="textMuted" numberOfLines={2}>
        {name === service ? when : `${when} · ${service}`}
      </T>
      <PreviewLine conversation={conversation} />
    </ConversationCard>
  );
}

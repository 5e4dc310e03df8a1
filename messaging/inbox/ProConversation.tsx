import { StyleSheet, View } from 'react-native';

import type { Conversation, ProBookingView } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { useCatalogNames } from '@/market/catalogue/useCatalogNames';
import { T } from '@/shell/ui';

import { openProChat } from '../openProChat';
import { ConversationCard } from './ConversationCard';
import { lastMessageTime } from './lastMessageTime';
import { PreviewLine } from './PreviewLine';
import { usePreview } from './usePreview';

export interface ProConversationProps {
  conversation: Conversation;
  booking: ProBookingView;
  /** When the conversations were read: what "today" means here. */
  readAt: number;
}

export function ProConversation({ conversation, booking, readAt }: ProConversationProps) {
  const { locale } = useI18n();
  const names = useCatalogNames();
  const { preview } = usePreview(conversation);
  const { unread, last_at } = conversation;
  const name = booking.customer_first_name || '—';
  const service = names.service(booking.service_id, booking.service_name);
  return (
    <ConversationCard
      name={name}
      unread={unread}
      label={`${name}, ${service}. ${unread > 0 ? `${unread} ` : ''}${preview}`}
      onPress={() => openProChat(booking.id)}
    >
      <View style={styles.top}>
        <T variant="bodyStrong" numberOfLines={1} style={styles.name}>
          {name}
        </T>
        <T variant="small" color="textMuted">
          {lastMessageTime(last_at, readAt, locale)}
        </T>
      </View>
      <PreviewLine conversation={conversation} />
      <T variant="small" color="textMuted" numberOfLines={1}>
        {service}
      </T>
    </ConversationCard>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.sm },
  name: { flex: 1 },
});

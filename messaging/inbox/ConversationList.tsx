import type { ReactElement, ReactNode } from 'react';

import { ListScreen } from '@/shell/ui';

import type { BookedConversation } from './useBookedConversations';

export interface ConversationListProps<Row> {
  rows: readonly BookedConversation<Row>[];
  renderRow: (row: BookedConversation<Row>) => ReactElement;
  /** What stands above the rows, or in their place. */
  children: ReactNode;
  refetch: () => Promise<unknown>;
}

export const ConversationList = <Row,>(list: ConversationListProps<Row>) => (
  <ListScreen {...list} keyOf={({ conversation }) => conversation.booking_id} />
);

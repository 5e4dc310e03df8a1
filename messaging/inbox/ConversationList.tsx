import type { ReactElement, ReactNode } from 'react';
import { FlatList, RefreshControl, StyleSheet } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useTheme } from '@/shell/theme';
import { Gap, Screen } from '@/shell/ui';
import { usePullToRefresh } from '@/shell/ui/usePullToRefresh';

import type { BookedConversation } from './useBookedConversations';

export interface ConversationListProps<Row> {
  rows: readonly BookedConversation<Row>[];
  renderRow: (row: BookedConversation<Row>) => ReactElement;
  /** What stands above the rows, or in their place. */
  children: ReactNode;
  refetch: () => Promise<unknown>;
}

export function ConversationList<Row>({
  rows,
  renderRow,
  children,
  refetch,
}: ConversationListProps<Row>) {
  const { colors } = useTheme();
  const refresh = usePullToRefresh(refetch);
  return (
    <Screen scroll={false} padded={false}>
      <FlatList
        data={rows}
        keyExtractor={({ conversation }) => conversation.booking_id}
        renderItem={({ item }) => renderRow(item)}
        ItemSeparatorComponent={Gap}
        ListHeaderComponent={<>{children}</>}
        refreshControl={
          <RefreshControl
            {...refresh}
            colors={[colors.accent]}
            tintColor={colors.accent}
            progressBackgroundColor={colors.surface}
          />
        }
        initialNumToRender={10}
        windowSize={7}
        contentContainerStyle={styles.list}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  list: { padding: spacing.lg, paddingBottom: spacing.xxxl },
});

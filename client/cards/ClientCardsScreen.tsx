import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { Stack } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api/backend';
import type { ClientCard } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { clientCards } from '@/market/cards/clientCards';
import { Hero, Notice, Query, Screen, useErrorMessage } from '@/shell/ui';
import { usePullToRefresh } from '@/shell/ui/usePullToRefresh';

import { clientCardsText } from './clientCardsText';
import { SalonCard } from './SalonCard';

/** The user's cards, one for each salon that knows them. `added` after one was claimed. */
export function ClientCardsScreen({ added = false }: { added?: boolean }) {
  const { locale } = useI18n();
  const text = clientCardsText(locale);
  const cards = useQuery(clientCards());
  return (
    <Screen {...usePullToRefresh(cards.refetch)}>
      <Stack.Screen options={{ title: text.title }} />
      <Hero eyebrow={text.eyebrow} title={text.title} body={text.body} />
      <View style={styles.parts}>
        {added && <Notice text={text.added} announce />}
        <Query query={cards}>
          {(found) =>
            found.length > 0 ? <Cards cards={found} /> : <Notice tone="neutral" text={text.none} />
          }
        </Query>
      </View>
    </Screen>
  );
}

function Cards({ cards }: { cards: readonly ClientCard[] }) {
  const errorMessage = useErrorMessage();
  const queryClient = useQueryClient();
  // One for all cards: each change is followed by a reading of the whole list.
  const consent = useMutation({
    meta: { about: (card: ClientCard) => card.salon_name },
    mutationFn: (card: ClientCard) => api.salon.consent(card.id, !card.consent),
    onSuccess: () => queryClient.invalidateQueries({ queryKey: clientCards().queryKey }),
  });
  return (
    <>
      {cards.map((card) => (
        <SalonCard
          key={card.id}
          card={card}
          isSavingConsent={consent.isPending}
          onConsent={() => consent.mutate(card)}
        />
      ))}
      {consent.isError && <Notice tone="danger" text={errorMessage(consent.error)} />}
    </>
  );
}

const styles = StyleSheet.create({ parts: { gap: spacing.lg } });

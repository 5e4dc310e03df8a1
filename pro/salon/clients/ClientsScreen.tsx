import { useQuery } from '@tanstack/react-query';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/account/session';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import {
  PageHeader,
  proQueries,
  useLang,
  useSave,
  useServiceLabel,
  type ProScreenProps,
} from '@/pro/kit';
import { Button, Empty, ListScreen, Loading, Notice, Query, T, useAnswered } from '@/shell/ui';
import { useNow } from '@/shell/ui/useNow';

import { firstSentence } from '../firstSentence';
import { ClientCard } from './ClientCard';
import { ClientSearch } from './ClientSearch';
import { clientsText } from './clientsText';
import { daysAway } from './daysAway';
import { DuplicateClients } from './DuplicateClients';
import { filterClients, searchedText } from './filterClients';
import { duplicatesQuery, useMergeClients } from './useMergeClients';

/** Every client of a professional, with what a salon keeps of them. */
export function ClientsScreen({ go }: Partial<Pick<ProScreenProps, 'go'>>) {
  const { t } = useI18n();
  const { lang } = useLang();
  const tx = clientsText(lang);
  const { profile } = useAuth();
  const label = useServiceLabel();
  const now = useNow();
  const [query, setQuery] = useState('');

  const clients = useQuery(proQueries.clients());
  const salonClients = useQuery({
    ...proQueries.salonClients(profile?.id ?? ''),
    enabled: profile !== null,
  });
  const duplicates = useQuery(duplicatesQuery());
  const isOpen = useAnswered(clients, salonClients, duplicates);
  const records = useMemo(
    () => new Map((salonClients.data ?? []).map((record) => [record.id, record])),
    [salonClients.data],
  );
  const book = clients.data ?? [];
  const found = filterClients(book, records, query);

  const save = useSave();
  const merge = useMergeClients(save);
  const pairs = duplicates.data ?? [];
  // Found later, they wait for the next opening: above the list they would push it down.
  const [startsWithPairs, setStartsWithPairs] = useState<boolean>();
  if (isOpen && startsWithPairs === undefined) setStartsWithPairs(pairs.length > 0);

  return (
    <ListScreen
      rows={isOpen ? found : []}
      keyOf={({ id }) => id}
      renderRow={(client) => {
        const record = records.get(client.id);
        return (
          <ClientCard
            client={client}
            record={record}
            lastService={client.last_service && label(client.last_service)}
            daysAway={daysAway(client, record, now)}
          />
        );
      }}
      refetch={() =>
        Promise.all([clients.refetch(), profile && salonClients.refetch(), duplicates.refetch()])
      }
    >
      <PageHeader title={tx.title} subtitle={tx.sub} />
      <View style={styles.header}>
        {save.flash && <Notice announce tone="success" icon="checkmark-circle" text={save.flash} />}
        {isOpen ? (
          <>
            {startsWithPairs && pairs.length > 0 && (
              <DuplicateClients pairs={pairs} busy={save.busy} merge={merge} />
            )}
            {book.length > 0 && (
              <ClientSearch
                onSearch={setQuery}
                // While the keyboard opens, so that the first letter costs no more than the others.
                onFocus={() => book.forEach((client) => searchedText(client, records))}
              />
            )}
            <Query query={clients}>
              {(all) =>
                all.length === 0 ? (
                  <Empty
                    icon="people-outline"
                    {...firstSentence(t('proEmpty.clients'))}
                    action={
                      go && (
                        <Button
                          variant="secondary"
                          title={t('proEmpty.clientsAction')}
                          onPress={() => go('/pro/agenda')}
                        />
                      )
                    }
                  />
                ) : (
                  found.length === 0 && <T color="textMuted">{tx.noMatch}</T>
                )
              }
            </Query>
          </>
        ) : (
          <Loading />
        )}
      </View>
    </ListScreen>
  );
}

const styles = StyleSheet.create({ header: { gap: spacing.lg } });

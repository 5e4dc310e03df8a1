import { useInfiniteQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { minTouchTarget, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { useLang, type ProScreenProps } from '@/pro/kit';
import { Button, Empty, ErrorState, Icon, ListScreen, Press, Query, T } from '@/shell/ui';

import { DisplayHeader } from '../DisplayHeader';
import { firstSentence } from '../firstSentence';
import { JournalEntry } from './JournalEntry';
import { journalQuery } from './journalQuery';
import { journalTexts } from './journalText';

/** What happened in the salon, and who did it. */
export function JournalScreen({ go }: Partial<Pick<ProScreenProps, 'go'>>) {
  const { t } = useI18n();
  const { lang, rtl } = useLang();
  const text = journalTexts[lang];
  const journal = useInfiniteQuery(journalQuery());
  const entries = journal.data?.pages.flat() ?? [];

  return (
    <ListScreen
      rows={entries}
      keyOf={({ id }) => String(id)}
      gap={false}
      renderRow={(entry, index) => (
        <JournalEntry
          entry={entry}
          line={text.line}
          isFirst={index === 0}
          isLast={index === entries.length - 1}
        />
      )}
      refetch={journal.refetch}
      footer={
        entries.length > 0 ? (
          <View style={styles.footer}>
            {journal.isError && !journal.isFetching && (
              <ErrorState
                error={journal.error}
                onRetry={() =>
                  void (journal.isFetchNextPageError ? journal.fetchNextPage() : journal.refetch())
                }
              />
            )}
            {journal.hasNextPage && (
              <Button
                variant="secondary"
                title={text.more}
                loading={journal.isFetchingNextPage}
                onPress={() => void journal.fetchNextPage()}
              />
            )}
          </View>
        ) : null
      }
    >
      <View style={styles.header}>
        <DisplayHeader title={text.title} subtitle={text.sub} />
        {go && (
          <Press
            role="link"
            aria-label={text.back}
            style={styles.back}
            onPress={() => go('/pro/equipe')}
          >
            <Icon name={rtl ? 'chevron-forward' : 'chevron-back'} size={18} color="accent" />
            <T variant="bodyStrong" color="accent">
              {text.back}
            </T>
          </Press>
        )}
        {/* With entries to show, the end of the list tells of a failure. */}
        <Query query={{ ...journal, isError: journal.isError && entries.length === 0 }}>
          {() =>
            entries.length === 0 && (
              <Empty
                icon="document-text-outline"
                {...firstSentence(t('proEmpty.journal'))}
                action={
                  go && (
                    <Button
                      variant="secondary"
                      title={t('proEmpty.journalAction')}
                      onPress={() => go('/pro/agenda')}
                    />
                  )
                }
              />
            )
          }
        </Query>
      </View>
    </ListScreen>
  );
}

const styles = StyleSheet.create({
  header: { gap: spacing.md, marginBottom: spacing.md },
  back: {
    minHeight: minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.xs,
  },
  footer: { gap: spacing.md, marginTop: spacing.lg },
});

import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';

import { Button } from './Button';
import { ErrorState } from './ErrorState';
import { Loading } from './Loading';
import { Notice } from './Notice';
import { useErrorMessage } from './useErrorMessage';

/** What `useQuery` returns, as far as it is read here. */
export interface QueryState<Data> {
  isPending: boolean;
  isError: boolean;
  error: unknown;
  data: Data | undefined;
  refetch: () => unknown;
}

export interface QueryProps<Data> {
  query: QueryState<Data>;
  children: (data: Data) => ReactNode;
}

export function Query<Data>({ query, children }: QueryProps<Data>) {
  const retry = () => void query.refetch();

  if (query.isPending) return <Loading />;
  if (query.data === undefined) return <ErrorState error={query.error} onRetry={retry} />;
  return (
    <>
      {query.isError && <RefreshFailed error={query.error} onRetry={retry} />}
      {/* Keyed, so that what is typed inside outlives the error above it. */}
      <Fragment key="data">{children(query.data)}</Fragment>
    </>
  );
}

/** Earlier data is still better than none: it stays below. */
export function RefreshFailed({ error, onRetry }: { error: unknown; onRetry: () => void }) {
  const { t } = useI18n();
  const errorMessage = useErrorMessage();
  return (
    <View style={styles.failed}>
      <Notice tone="danger" icon="cloud-offline-outline" text={errorMessage(error)} />
      <Button variant="secondary" icon="refresh" title={t('common.retry')} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({ failed: { gap: spacing.sm, marginBottom: spacing.lg } });

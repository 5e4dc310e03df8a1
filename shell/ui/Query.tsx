import { Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { toApiError } from '@/core/domain/errors';
import { useI18n } from '@/core/i18n/I18nProvider';

import { Button } from './Button';
import { Empty } from './Empty';
import { ErrorState } from './ErrorState';
import { goBack } from './goBack';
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
  if (query.data === undefined) {
    // Asking again finds no more.
    const isNowhere = toApiError(query.error).code.endsWith('NOT_FOUND');
    return isNowhere ? (
      <NotFound error={query.error} />
    ) : (
      <ErrorState error={query.error} onRetry={retry} />
    );
  }
  return (
    <>
      {query.isError && <RefreshFailed error={query.error} onRetry={retry} />}
      {/* Keyed, so that what is typed inside outlives the error above it. */}
      <Fragment key="data">{children(query.data)}</Fragment>
    </>
  );
}

function NotFound({ error }: { error: unknown }) {
  const { t } = useI18n();
  const errorMessage = useErrorMessage();
  return (
    <Empty
      title={errorMessage(error)}
      action={<Button variant="secondary" title={t('common.back')} onPress={() => goBack()} />}
    />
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

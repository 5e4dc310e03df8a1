import { useQuery } from '@tanstack/react-query';
import { Stack } from 'expo-router';

import { ApiError } from '@/core/domain/errors';
import { UUID } from '@/core/domain/ids';
import { useI18n } from '@/core/i18n/I18nProvider';
import { ErrorState, Gap, Notice, Query, Screen } from '@/shell/ui';

import { salonSpaceQueries } from '../salonSpaceQueries';
import { clientRecordText } from './clientRecordText';
import { hideWithoutAccess } from './hideWithoutAccess';
import { RecordIdentity } from './RecordIdentity';
import { RecordVisit } from './RecordVisit';
import { RecordVisitForm } from './RecordVisitForm';

/** A client's record as the salon's staff open it at the chair. */
export function ClientRecordScreen({ id }: { id: string }) {
  const { locale } = useI18n();
  const text = clientRecordText(locale);
  const isId = UUID.test(id);
  const record = useQuery({ ...salonSpaceQueries.record(id), enabled: isId });
  const shown = hideWithoutAccess(record);
  return (
    <Screen>
      <Stack.Screen options={{ title: shown.data?.name ?? text.title }} />
      {isId ? (
        <Query query={shown}>
          {(client) => (
            <>
              <RecordIdentity client={client} />
              <Gap />
              <Notice tone="neutral" icon="lock-closed-outline" text={text.privacy} />
              <Gap />
              {client.visits.map((visit) => (
                <RecordVisit key={visit.id} visit={visit} />
              ))}
              <RecordVisitForm clientId={id} />
            </>
          )}
        </Query>
      ) : (
        <ErrorState error={new ApiError('NOT_FOUND')} onRetry={() => void record.refetch()} />
      )}
    </Screen>
  );
}

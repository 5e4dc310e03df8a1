import { queryOptions, useQuery } from '@tanstack/react-query';

import { api } from '@/core/api/backend';
import { MINUTE_MS } from '@/core/domain/instants';

import { useAgendaLang } from '../useAgendaLang';
import { AlertRow } from './AlertRow';

export const callReady = () =>
  queryOptions({
    queryKey: ['pro', 'call-ready'],
    queryFn: () => api.messages.myCallReady(),
    staleTime: MINUTE_MS,
    refetchInterval: 2 * MINUTE_MS,
  });

/** Nothing, unless it is known that no phone of the professional can ring. */
export function CallAlert({ go }: { go: (href: string) => void }) {
  const { t } = useAgendaLang();
  const { data: canRing } = useQuery(callReady());
  if (canRing !== false) return null;
  return (
    <AlertRow
      icon="call-outline"
      title={t('chat.callEnableTitle')}
      body={t('chat.callEnableBody')}
      onPress={() => go('/pro/plus')}
    />
  );
}

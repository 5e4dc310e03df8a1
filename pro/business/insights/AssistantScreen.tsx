/*
 * Shows cards of advice worked out from bookings, clients and opening hours. The outer component
 * waits for the bookings, and only then is the list mounted, which reads the clients and the
 * dossier itself. Both components ask for the clients with the same query options, so a pull to
 * refresh in the outer one also renews what the list works with.
 */
import { useQuery } from '@tanstack/react-query';

import type { ProBookingView } from '@/core/api/records';
import { assistantTips } from '@/core/domain/assistantTips';
import { useI18n } from '@/core/i18n/I18nProvider';
import {
  PageHeader,
  Panel,
  proQueries,
  TZ,
  useDossier,
  useProBookings,
  type ProScreenProps,
} from '@/pro/kit';
import { Button, Loading, Query, Screen, T } from '@/shell/ui';
import { useNow } from '@/shell/ui/useNow';
import { usePullToRefresh } from '@/shell/ui/usePullToRefresh';

import { insightsText } from './insightsText';
import { tipText } from './tipText';

type Go = Pick<ProScreenProps, 'go'>;

/** Tips drawn from the professional's own activity. */
export function AssistantScreen({ go }: Go) {
  const tx = insightsText(useI18n().locale);
  const bookings = useProBookings();
  const clients = useQuery(proQueries.clients());
  // The dossier is not reloaded by the pull, only the bookings and the clients.
  const pull = usePullToRefresh(() => Promise.all([bookings.refetch(), clients.refetch()]));
  return (
    <Screen {...pull}>
      <PageHeader title={tx.assistantTitle} subtitle={tx.assistantSub} />
      <Query query={bookings}>{(all) => <Tips bookings={all} go={go} />}</Query>
    </Screen>
  );
}

function Tips({ bookings, go }: Go & { bookings: readonly ProBookingView[] }) {
  const { t, locale } = useI18n();
  const tx = insightsText(locale);
  const now = useNow();
  const clients = useQuery(proQueries.clients());
  const dossier = useDossier();
  // A query that failed is no longer pending, so a failure gets past this line. Clients that could
  // not be read then count as an empty list below.
  if (clients.isPending || dossier.isPending) return <Loading />;

  // Kept apart from its fallback: undefined says that the hours were not read, an empty list that
  // there are none. Only the first drops the `peak` tip.
  const availability = dossier.data?.availability;
  const tips = assistantTips({
    bookings,
    clients: clients.data ?? [],
    availability: availability ?? [],
    now,
    timeZone: TZ,
    // Without the hours nobody can say whether they cover the busiest time.
  }).filter((tip) => availability || tip.kind !== 'peak');

  if (tips.length === 0) {
    return (
      <Panel>
        <T color="textMuted">{t('proEmpty.assistant')}</T>
        <Button
          variant="secondary"
          title={t('proEmpty.assistantAction')}
          onPress={() => go('/pro/demandes')}
        />
      </Panel>
    );
  }
  // The kind is the key of the card, so a list with two tips of one kind would give React
  // duplicate keys.
  return tips.map((tip) => {
    const [title, body, action, path] = tipText(tip, tx);
    return (
      <Panel key={tip.kind}>
        <T variant="bodyStrong">{title}</T>
        <T variant="small" color="textMuted">
          {body}
        </T>
        <Button variant="secondary" title={action} onPress={() => go(path)} />
      </Panel>
    );
  });
}

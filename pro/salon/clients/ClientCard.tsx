import { memo } from 'react';
import { View } from 'react-native';

import type { ProClientRecord, SalonClientRecord } from '@/core/api/records';
import { radius, spacing } from '@/core/domain/theme';
import { useLang } from '@/pro/kit';
import { makeStyles } from '@/shell/theme';
import { Badge, Card, T } from '@/shell/ui';

import { ClientIdentity } from './ClientIdentity';
import { clientsText } from './clientsText';
import { AWAY_DAYS } from './daysAway';
import { openClient } from './openClient';

export interface ClientCardProps {
  client: ProClientRecord;
  /** What a salon keeps of the client. */
  record: SalonClientRecord | undefined;
  /** In the reader's language. */
  lastService: string | null;
  daysAway: number;
}

/** Memoised: a keystroke of the search draws only the cards that it brings. */
export const ClientCard = memo(function ClientCard({
  client,
  record,
  lastService,
  daysAway,
}: ClientCardProps) {
  const styles = useStyles();
  const { lang, day, when } = useLang();
  const tx = clientsText(lang);
  const { name, from_kavo, visits, last_visit, next_visit, note } = client;
  const summary = [
    tx.visits(visits),
    // The identity says it too.
    !record && last_visit && tx.last(day(last_visit)),
    lastService && tx.lastService(lastService),
  ];
  return (
    <Card accessibilityLabel={name} onPress={() => openClient(client.id)}>
      {record ? (
        <ClientIdentity compact client={record} />
      ) : (
        <View style={styles.head}>
          <T variant="bodyStrong" style={styles.name}>
            {name}
          </T>
          <Badge tone={from_kavo ? 'info' : 'neutral'} label={from_kavo ? tx.kavo : tx.outside} />
        </View>
      )}
      <T variant="small" color="textMuted">
        {summary.filter(Boolean).join(' · ')}
      </T>
      {next_visit && <T variant="small">{tx.next(when(next_visit))}</T>}
      {daysAway >= AWAY_DAYS && (
        <Badge tone="warning" icon="time-outline" label={tx.away(daysAway)} />
      )}
      {note ? (
        <View style={styles.note}>
          <T variant="small" numberOfLines={3}>
            {note}
          </T>
        </View>
      ) : null}
    </Card>
  );
});

const useStyles = makeStyles((colors) => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  name: { flex: 1 },
  note: { padding: spacing.sm, borderRadius: radius.md, backgroundColor: colors.surfaceMuted },
}));

import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/account/session';
import type { SalonClientRecord } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { proQueries, salonQrQueries, todayLocal, useLang, type ProScreenProps } from '@/pro/kit';
import { Card, ListScreen, Loading, Query, T, useAnswered } from '@/shell/ui';

import { ClientIdentity } from '../clients/ClientIdentity';
import { clientsText } from '../clients/clientsText';
import { openClient } from '../clients/openClient';
import { DisplayHeader } from '../DisplayHeader';
import { CardLinks } from './CardLinks';
import { FidelityTools } from './FidelityTools';
import { loyaltyQueries } from './loyaltyQueries';
import { NobodyDue } from './NobodyDue';
import { StampCard } from './StampCard';

/** What brings a salon's clients back: the stamp card, those who are due, reminders and offers. */
export function LoyaltyScreen({ go }: Partial<Pick<ProScreenProps, 'go'>>) {
  const { lang } = useLang();
  const tx = clientsText(lang);
  const { profile } = useAuth();
  const retention = useQuery(salonQrQueries.retention());
  const records = useQuery({
    ...proQueries.salonClients(profile?.id ?? ''),
    enabled: profile !== null,
  });
  const hasAnswered = useAnswered(
    retention,
    records,
    useQuery(loyaltyQueries.dashboard()),
    useQuery(salonQrQueries.walletLink()),
  );
  const isOpen = hasAnswered && retention.data !== undefined;
  const due = isOpen ? dueClients(records.data ?? [], todayLocal()) : [];

  return (
    <ListScreen
      rows={due}
      keyOf={({ id }) => id}
      renderRow={(client) => (
        <Card accessibilityLabel={client.name} onPress={() => openClient(client.id)}>
          <ClientIdentity compact client={client} />
        </Card>
      )}
      footer={
        isOpen ? (
          <View style={styles.footer}>
            <FidelityTools />
          </View>
        ) : null
      }
      refetch={() => Promise.all([retention.refetch(), profile && records.refetch()])}
    >
      {hasAnswered ? (
        <Query query={retention}>
          {(known) => (
            <View style={styles.header}>
              <DisplayHeader title={tx.lTitle} subtitle={tx.lSub} />
              {profile && <StampCard salonId={profile.id} retention={known} />}
              <CardLinks go={go} retention={known} />
              <T variant="heading" role="heading">
                {tx.lPrepare}
              </T>
              {due.length === 0 && <NobodyDue go={go} records={records} />}
            </View>
          )}
        </Query>
      ) : (
        <Loading />
      )}
    </ListScreen>
  );
}

/** Those whose suggested day of return has come. */
export const dueClients = (records: readonly SalonClientRecord[], today: string) =>
  records.filter(({ return_on }) => return_on !== null && return_on !== '' && return_on <= today);

const styles = StyleSheet.create({
  header: { gap: spacing.lg, marginBottom: spacing.md },
  footer: { marginTop: spacing.xl },
});

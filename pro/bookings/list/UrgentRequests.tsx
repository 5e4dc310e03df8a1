import { View } from 'react-native';

import type { ProUrgentRequest } from '@/core/api/records';
import { radius, spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { Button, Icon, T } from '@/shell/ui';

import { useProCatalog } from '@/pro/kit';
import { useProLang } from '../useProLang';

export interface UrgentRequestsProps {
  requests: readonly ProUrgentRequest[];
  isTaking: boolean;
  take: (request: ProUrgentRequest) => void;
}

/** Clients nearby who need somebody now: the first professional to accept gets the job. */
export function UrgentRequests({ requests, isTaking, take }: UrgentRequestsProps) {
  const styles = useStyles();
  const { tx, money, when } = useProLang();
  const { serviceName, zoneName } = useProCatalog();
  if (requests.length === 0) return null;

  return (
    <View role="summary" style={styles.box}>
      <View style={styles.head}>
        <Icon name="flash" color="danger" />
        <T variant="heading" role="heading" style={styles.title}>
          {tx.urgentTitle}
        </T>
      </View>
      <T variant="small" color="textMuted">
        {tx.urgentSub}
      </T>
      {requests.map((request) => (
        <View key={request.id} style={styles.request}>
          <T variant="bodyStrong">{serviceName(request)}</T>
          <T variant="small">
            {tx.urgentLine(
              zoneName(request.zone_name),
              money(request.price_cents + request.travel_fee_cents),
              when(request.expires_at),
            )}
          </T>
          {request.notes ? (
            <T variant="small" color="textMuted">
              {request.notes}
            </T>
          ) : null}
          <T variant="caption" color="textMuted">
            {tx.urgentArrive}
          </T>
          <Button
            variant="urgent"
            icon="flash"
            title={tx.urgentTake}
            loading={isTaking}
            onPress={() => take(request)}
          />
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  box: {
    gap: spacing.sm,
    padding: spacing.lg,
    borderRadius: radius.xl,
    backgroundColor: colors.dangerSoft,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  title: { flex: 1 },
  request: {
    gap: spacing.sm,
    paddingTop: spacing.md,
    borderTopWidth: 1,
    borderTopColor: colors.border,
  },
}));

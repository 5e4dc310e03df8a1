import { View } from 'react-native';

import type { ClientVisit } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { formatMoney } from '@/core/i18n/formatting';
import { Panel, useLang, useServiceLabel } from '@/pro/kit';
import { makeStyles } from '@/shell/theme';
import { T } from '@/shell/ui';

import { clientsText } from '../clients/clientsText';

export interface ClientHistoryProps {
  history: readonly ClientVisit[];
  /** An appointment noted by hand often carries it as its label. */
  clientName: string;
}

export function ClientHistory({ history, clientName }: ClientHistoryProps) {
  const tx = clientsText(useLang().lang);
  return (
    <Panel title={tx.history}>
      {history.length === 0 && <T color="textMuted">{tx.noHistory}</T>}
      {history.map((visit, index) => (
        <HistoryRow key={visit.id} visit={visit} clientName={clientName} isFirst={index === 0} />
      ))}
    </Panel>
  );
}

interface HistoryRowProps {
  visit: ClientVisit;
  clientName: string;
  isFirst: boolean;
}

function HistoryRow({ visit, clientName, isFirst }: HistoryRowProps) {
  const styles = useStyles();
  const { lang, locale, when } = useLang();
  const tx = clientsText(lang);
  const serviceLabel = useServiceLabel();
  const { kind, service, status, total_cents } = visit;

  const label = service === clientName ? null : service;
  const title =
    kind === 'kavo' ? (service ? serviceLabel(service) : tx.kindKavo) : label || tx.kindOutside;
  const details = [
    ...(kind === 'kavo' && status ? [tx.kindKavo, tx.status[status] ?? status] : []),
    ...(total_cents === null ? [] : [formatMoney(total_cents, locale)]),
  ];
  return (
    <View style={[styles.row, !isFirst && styles.ruled]}>
      <T variant="small" color="textMuted">
        {when(visit.start)}
      </T>
      <T variant="bodyStrong">{title}</T>
      {details.length > 0 && (
        <T variant="small" color="textMuted">
          {details.join(' · ')}
        </T>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  row: { gap: 2, paddingVertical: spacing.sm },
  ruled: { borderTopWidth: 1, borderTopColor: colors.border },
}));

/*
 * Shows totals of the client book, followed by links to the client list and the assistant. The
 * list arrives as a query state, so loading and failure stay within this panel, and the links
 * remain usable meanwhile.
 */
import type { ProClientRecord } from '@/core/api/records';
import { clientStats } from '@/core/domain/statistics';
import { Panel, Stat, StatGrid, useLang, type ProScreenProps } from '@/pro/kit';
import { Button, Query, type QueryState } from '@/shell/ui';

import { insightsText } from './insightsText';
import { countWithPct, percent } from './percent';

export interface ClientPanelProps extends Pick<ProScreenProps, 'go'> {
  /**
   * The state of the query and not its data, because `Query` draws the waiting and the retry from
   * it.
   */
  clients: QueryState<ProClientRecord[]>;
  now: number;
}

/** The client book in figures. */
export function ClientPanel({ clients, now, go }: ClientPanelProps) {
  const t = insightsText(useLang().lang);
  return (
    <Panel title={t.clients}>
      <Query query={clients}>
        {(book) => {
          // When `returning_pct` is null, a single dash replaces the count as well, where
          // `percent` alone would only replace the share.
          const { total, returning, returning_pct, from_kavo, away } = clientStats(book, now);
          return (
            <StatGrid>
              <Stat label={t.clientsTotal} value={total} />
              <Stat
                label={t.returning}
                value={
                  returning_pct === null ? '—' : countWithPct(returning, percent(returning_pct))
                }
              />
              <Stat label={t.fromKavo} value={from_kavo} />
              <Stat label={t.away} value={away} />
            </StatGrid>
          );
        }}
      </Query>
      <Button variant="ghost" title={t.seeClients} onPress={() => go('/pro/clientes')} />
      <Button variant="ghost" title={t.seeAssistant} onPress={() => go('/pro/assistant')} />
    </Panel>
  );
}

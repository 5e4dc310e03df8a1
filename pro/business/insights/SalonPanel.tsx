import type { SalonStats } from '@/core/api/records';
import { Choices, Panel, useLang } from '@/pro/kit';
import { Query, type QueryState } from '@/shell/ui';

import { insightsText } from './insightsText';
import { SalonFigures } from './SalonFigures';

const PERIODS = [30, 90, 365] as const;
export type SalonPeriod = (typeof PERIODS)[number];

export interface SalonPanelProps {
  stats: QueryState<SalonStats>;
  period: SalonPeriod;
  onChange: (period: SalonPeriod) => void;
}

/** What the backend counts: the agenda and the cash register too. */
export function SalonPanel({ stats, period, onChange }: SalonPanelProps) {
  const { adv } = insightsText(useLang().lang);
  // A backend may not count any of it. Another period that fails leaves the way back.
  if (stats.isError && stats.data === undefined && period === PERIODS[0]) return null;
  return (
    <Panel title={adv.title} hint={adv.sub}>
      <Choices
        label={adv.title}
        choices={PERIODS.map((days) => ({ value: days, label: adv.period(days) }))}
        chosen={period}
        onChange={onChange}
      />
      <Query query={stats}>{(figures) => <SalonFigures stats={figures} />}</Query>
    </Panel>
  );
}

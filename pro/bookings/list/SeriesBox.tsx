import { api } from '@/core/api/backend';
import type { BookingSeries, ProBookingView } from '@/core/api/records';
import type { BookingStatus } from '@/core/domain/types';
import type { ProBookingAction } from '@/pro/kit';
import { Button, T } from '@/shell/ui';

import type { RunProAction } from '../useProAction';
import { useProLang } from '../useProLang';
import { SideBySide, sideStyle } from '../detail/SideBySide';
import { Box } from './Box';
import { SeriesStop } from './SeriesStop';

export interface SeriesBoxProps {
  b: Pick<ProBookingView, 'id'>;
  /** The booking's effective status. */
  s: BookingStatus;
  sr: BookingSeries;
  busy: ProBookingAction | null;
  act: RunProAction;
  /** Leaves stopping the series to the caller's further actions. */
  stopInMore?: boolean;
  /** No filled button: the screen has a main action of its own. */
  quiet?: boolean;
}

/** Says that a booking comes back, and asks whether to accept the whole series. */
export function SeriesBox({ b, s, sr, busy, act, stopInMore, quiet }: SeriesBoxProps) {
  const { tx } = useProLang();
  const { series } = tx;
  const isOpen = s === 'pending' || s === 'accepted';
  const asks = sr.status === 'pending' && sr.origin_booking_id === b.id && isOpen;
  const frequency = series.freq[sr.frequency];
  const count = series.count(sr.occurrences_max);
  const facts = [
    frequency,
    count,
    series.dateOf(sr.booking_ids.indexOf(b.id) + 1, sr.occurrences_max),
    ...(asks ? [] : [series.status[sr.status]]),
  ];

  return (
    <Box tone={asks ? 'warning' : 'info'}>
      <T variant="bodyStrong">{`↻ ${series.badge}`}</T>
      <T variant="small">{facts.join(' · ')}</T>
      {asks && (
        <>
          <T variant="small">
            {`${series.proAsk(frequency, sr.occurrences_max === null ? null : count)} ${series.proHelp}`}
          </T>
          <SideBySide>
            <Button
              variant={quiet ? 'danger' : 'primary'}
              title={series.accept}
              loading={busy === 'seriesAccept'}
              onPress={() => void act('seriesAccept', () => api.pro.respondSeries(sr.id, true))}
              style={sideStyle}
            />
            <Button
              variant="danger"
              title={series.decline}
              loading={busy === 'seriesDecline'}
              onPress={() => void act('seriesDecline', () => api.pro.respondSeries(sr.id, false))}
              style={sideStyle}
            />
          </SideBySide>
        </>
      )}
      {sr.status === 'active' && !stopInMore && <SeriesStop sr={sr} busy={busy} act={act} />}
    </Box>
  );
}

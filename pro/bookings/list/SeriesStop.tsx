import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api/backend';
import type { BookingSeries } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import type { ProBookingAction } from '@/pro/kit';
import { Button, T } from '@/shell/ui';

import type { RunProAction } from '../useProAction';
import { useProLang } from '../useProLang';
import { Toggle } from '../detail/Toggle';

export interface SeriesStopProps {
  sr: BookingSeries;
  busy: ProBookingAction | null;
  act: RunProAction;
}

/** Opening it explains what stops: the button inside asks nothing more. */
export function SeriesStop({ sr, busy, act }: SeriesStopProps) {
  const { series } = useProLang().tx;
  const [isOpen, setIsOpen] = useState(false);

  const stop = async () => {
    if (await act('seriesStop', () => api.pro.stopSeries(sr.id))) setIsOpen(false);
  };

  return (
    <View style={styles.stop}>
      <Toggle label={series.stopTitle} open={isOpen} onPress={() => setIsOpen(!isOpen)} />
      {isOpen && (
        <>
          <T variant="small" color="textMuted">
            {series.stopHelp}
          </T>
          <Button
            variant="danger"
            title={series.stopTitle}
            loading={busy === 'seriesStop'}
            onPress={() => void stop()}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ stop: { gap: spacing.sm } });

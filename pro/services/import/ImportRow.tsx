import { memo, useMemo } from 'react';
import { View } from 'react-native';

import type { ServiceOffer } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import type { Category } from '@/core/domain/types';
import { AccentSwitch, SelectField, usePro } from '@/pro/kit';
import { makeStyles } from '@/shell/theme';
import { isolate } from '@/shell/theme/textDirection';
import { Badge, Input, Spoken, T } from '@/shell/ui';

import { TITLE_MAX } from '../offers/cleanTitle';
import {
  importChoices,
  isOffer,
  serviceIdOf,
  statusOf,
  type ImportChoice,
  type PriceImportRow,
  type RowChanges,
  type ServicesById,
} from './importRows';
import { importText } from './importText';

export interface ImportRowProps {
  row: PriceImportRow;
  services: ServicesById;
  categories: readonly Category[];
  /** Those that every line has. */
  choices: readonly ImportChoice[];
  /** What the professional offers already under this service. */
  current?: ServiceOffer;
  /** The line that has the service already. */
  duplicateOf?: number;
  edit: (line: number, changes: RowChanges) => void;
}

/** Drawn again for its own changes alone: a list has hundreds. */
export const ImportRow = memo(function ImportRow(props: ImportRowProps) {
  const { row, services, categories, choices, current, duplicateOf, edit } = props;
  const styles = useStyles();
  const { tx, locale, money } = usePro();
  const t = importText(locale);
  const { candidates } = row;
  const options = useMemo(
    () => importChoices(candidates, services, categories, choices, t),
    [candidates, services, categories, choices, t],
  );
  const status = statusOf(row, services);
  const isReady = status === 'ready';
  const service = services.get(serviceIdOf(row));
  const change = (changes: RowChanges) => edit(row.line, changes);

  return (
    <View style={styles.row}>
      <View style={styles.head}>
        <T style={styles.name}>
          <T color="textMuted">{`${t.line(row.line)} · `}</T>
          <T variant="bodyStrong">{isolate(row.name)}</T>
          {row.durationMin !== null && ` · ${t.minutes(row.durationMin)}`}
        </T>
        <Badge label={isReady ? t.status.ready : t.check} tone={isReady ? 'success' : 'warning'} />
      </View>
      <SelectField
        label={t.link}
        value={row.choice}
        options={options}
        closeLabel={tx.common.close}
        onChange={(choice) => change({ choice })}
      />
      {row.choice !== '' && (
        <View style={styles.pair}>
          <View style={styles.price}>
            <Input
              label={t.price}
              value={row.priceDh}
              keyboardType="decimal-pad"
              onChangeText={(text) => change({ priceDh: text.replace(/[^\d.,]/g, '') })}
            />
          </View>
          <View style={styles.tick}>
            <T variant="caption">{t.import}</T>
            <AccentSwitch
              label={`${t.import} · ${row.name}`}
              value={row.checked && isReady}
              disabled={!isReady}
              onChange={(checked) => change({ checked })}
            />
          </View>
        </View>
      )}
      {isOffer(row) && (
        <Input
          label={t.offerTitle}
          hint={t.offerHint}
          value={row.title}
          maxLength={TITLE_MAX}
          onChangeText={(title) => change({ title })}
        />
      )}
      {service && (
        <T variant="small" color="textMuted">
          {t.bounds(money(service.min_price_cents), money(service.max_price_cents))}
        </T>
      )}
      {!isReady && (
        <T variant="small" color="warning">
          {t.status[status]}
        </T>
      )}
      {isReady && current?.is_active && (
        <T variant="small" color="textMuted">
          {t.already(money(current.price_cents))}
        </T>
      )}
      {duplicateOf !== undefined && (
        <T variant="small" color="warning">
          {t.duplicate(duplicateOf)}
        </T>
      )}
      <Spoken color="danger" text={row.refused !== undefined && t.refused(row.refused)} />
    </View>
  );
});

const useStyles = makeStyles((colors) => ({
  row: {
    gap: spacing.sm,
    paddingVertical: spacing.lg,
    borderTopWidth: 1,
    borderTopColor: colors.border,
  },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.sm },
  name: { flex: 1 },
  pair: { flexDirection: 'row', gap: spacing.lg },
  price: { flex: 1 },
  tick: { gap: spacing.md },
}));

import { View } from 'react-native';

import { api } from '@/core/api/backend';
import type { BookingExtra } from '@/core/api/records';
import { demoText } from '@/core/demo/seed/demoTexts';
import { spacing } from '@/core/domain/theme';
import type { Tone } from '@/core/domain/types';
import { isolate, makeStyles } from '@/shell/theme';
import { Badge, Button, T } from '@/shell/ui';

import { useProLang } from '../useProLang';
import { useBookingDetail } from '../detail/BookingDetailContext';
import { DetailCard } from '../detail/DetailCard';

const tones: Partial<Record<BookingExtra['status'], Tone>> = {
  accepted: 'success',
  proposed: 'warning',
};

export function ExtraList() {
  const { tx } = useProLang();
  const { extras } = useBookingDetail();
  return (
    <DetailCard>
      <T variant="bodyStrong" role="heading">
        {tx.extrasTitle}
      </T>
      {extras.map((extra) => (
        <ExtraRow key={extra.id} extra={extra} />
      ))}
    </DetailCard>
  );
}

function ExtraRow({ extra }: { extra: BookingExtra }) {
  const styles = useStyles();
  const { tx, locale, money } = useProLang();
  const { busy, act } = useBookingDetail();
  const { id, status, visit_deduction_cents: deduction } = extra;
  const detail = tx.extraDetail(
    money(extra.labour_cents),
    money(extra.parts_cents),
    deduction ? money(deduction) : undefined,
  );
  const labels: Partial<Record<string, string>> = tx.extraStatus;
  return (
    <View style={styles.row}>
      <T variant="small">
        {`${isolate(demoText(extra.description, locale))} · ${detail} = ${money(extra.amount_cents)}`}
      </T>
      <Badge tone={tones[status] ?? 'neutral'} label={labels[status] ?? status} />
      {status === 'proposed' && (
        <Button
          variant="danger"
          title={tx.extraWithdraw}
          loading={busy === 'extraWithdraw'}
          onPress={() => void act('extraWithdraw', () => api.pro.withdrawExtra(id))}
        />
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  row: {
    gap: spacing.sm,
    paddingTop: spacing.md,
    borderTopWidth: 1,
    borderTopColor: colors.border,
  },
}));

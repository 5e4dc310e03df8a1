import { View } from 'react-native';

import type { CashItem } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { cashItemLoyalty, loyaltyLine, loyaltyText, usePro, type Flash } from '@/pro/kit';
import type { ProTexts } from '@/pro/texts';
import { makeStyles } from '@/shell/theme';
import { Button, T } from '@/shell/ui';

import { useVoidSale } from './useVoidSale';

export interface DayItemProps {
  item: CashItem;
  /** Names, where they are known. */
  service: string | undefined;
  member: string | undefined;
  flash: Flash;
}

export function DayItem({ item, service, member, flash }: DayItemProps) {
  const styles = useStyles();
  const { tx, locale, money, time } = usePro();
  const { askToVoid, isVoiding } = useVoidSale(item, flash);
  const reward = cashItemLoyalty(item);
  const source = sourceLabel(item, tx);
  const name =
    item.source === 'sale' && service && item.label ? `${service} · ${item.label}` : service;
  const title = name ?? (item.label || source);
  const facts = [source, tx.cash.methods[item.method], member, item.voided && tx.cash.voided];
  const crossed = item.voided && styles.crossed;

  return (
    <View style={[styles.item, item.voided && styles.voided]}>
      <View style={styles.line}>
        <T variant="small" color="textMuted" style={styles.time}>
          {time(item.at)}
        </T>
        <View style={styles.texts}>
          <T variant="bodyStrong" style={crossed}>
            {title}
          </T>
          <T variant="small" color="textMuted">
            {facts.filter(Boolean).join(' · ')}
          </T>
          {reward && (
            <T variant="small" color="accent">
              {loyaltyLine(reward, money, loyaltyText(locale))}
            </T>
          )}
        </View>
        <T variant="bodyStrong" style={[styles.amount, crossed]}>
          {money(item.amount_cents)}
        </T>
      </View>
      {item.source === 'sale' && !item.voided && (
        <Button
          variant="danger"
          title={tx.cash.void}
          accessibilityLabel={`${tx.cash.void}, ${title}, ${money(item.amount_cents)}`}
          loading={isVoiding}
          onPress={askToVoid}
          style={styles.void}
        />
      )}
    </View>
  );
}

function sourceLabel({ source, walk_in }: CashItem, { cash }: ProTexts): string {
  if (source === 'kavo') return cash.sourceKavo;
  return walk_in ? cash.sourceWalkIn : cash.sourceAgenda;
}

const useStyles = makeStyles((colors) => ({
  item: {
    gap: spacing.sm,
    paddingVertical: spacing.md,
    borderBottomWidth: 1,
    borderBottomColor: colors.border,
  },
  voided: { opacity: 0.6 },
  crossed: { textDecorationLine: 'line-through' },
  line: { flexDirection: 'row', gap: spacing.md },
  time: { fontVariant: ['tabular-nums'], lineHeight: 24 },
  texts: { flex: 1, gap: 2 },
  amount: { fontVariant: ['tabular-nums'] },
  void: { alignSelf: 'flex-end', minHeight: 44 },
}));

import { useState } from 'react';

import { api } from '@/core/api/backend';
import type { AgendaBlock, SaleInput } from '@/core/api/records';
import { Choices, dhInputToCents } from '@/pro/kit';
import { Button, Input } from '@/shell/ui';

import { useAgendaLang } from '../useAgendaLang';
import { SheetPart } from './SheetPart';
import { useItemWrite } from './useItemWrite';

export interface PaymentFormProps {
  block: AgendaBlock;
  onDone: (note: string) => void;
}

const METHODS = ['cash', 'card', 'transfer', 'other'] as const;

/** Records what an appointment taken outside the app has earned. */
export function PaymentForm({ block, onDone }: PaymentFormProps) {
  const { tx } = useAgendaLang();
  const planned = block.price_cents ?? null;
  const [amount, setAmount] = useState(planned === null ? '' : String(planned / 100));
  const [method, setMethod] = useState<(typeof METHODS)[number]>('cash');
  const amountCents = dhInputToCents(amount);
  const isBad = Number.isNaN(amountCents);

  const pay = useItemWrite<SaleInput>({
    write: (sale) => api.pro.recordSale(sale),
    onDone: () => onDone(tx.saleRecorded),
  });
  return (
    <>
      <Input
        label={tx.amount}
        error={isBad ? tx.priceBad : undefined}
        placeholder={tx.currency}
        value={amount}
        onChangeText={setAmount}
        keyboardType="decimal-pad"
        maxLength={10}
      />
      <SheetPart title={tx.method}>
        <Choices
          label={tx.method}
          choices={METHODS.map((value) => ({ value, label: tx.methods[value] }))}
          chosen={method}
          onChange={setMethod}
        />
      </SheetPart>
      <SheetPart>
        <Button
          icon="cash-outline"
          title={tx.pay}
          // Nothing can't be paid, whether it is typed or planned.
          disabled={isBad || !(amountCents ?? planned)}
          disabledReason={tx.payWhy}
          loading={pay.isPending}
          onPress={() => pay.run({ amountCents, method, blockId: block.id, label: '' })}
        />
      </SheetPart>
    </>
  );
}

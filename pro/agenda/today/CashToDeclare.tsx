import type { ProBookingView } from '@/core/api/records';

import { useAgendaLang } from '../useAgendaLang';
import { AlertRow } from './AlertRow';

export interface CashToDeclareProps {
  bookings: readonly ProBookingView[];
  go: (href: string) => void;
}

export function CashToDeclare({ bookings, go }: CashToDeclareProps) {
  const { tx } = useAgendaLang();
  const count = bookings.filter(
    ({ payment }) => payment?.status === 'awaiting_cash_declaration',
  ).length;
  if (count === 0) return null;
  return (
    <AlertRow
      soft
      icon="cash-outline"
      title={tx.declare(count)}
      onPress={() => go('/pro/demandes?vue=terminees')}
    />
  );
}

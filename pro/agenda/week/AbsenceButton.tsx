import { api } from '@/core/api/backend';
import type { AgendaBlock } from '@/core/api/records';
import { toApiError } from '@/core/domain/errors';
import { Button } from '@/shell/ui';

import { useAgendaLang } from '../useAgendaLang';
import { SheetPart } from './SheetPart';
import { useItemWrite } from './useItemWrite';

export interface AbsenceButtonProps {
  block: AgendaBlock;
  onDone: (note: string) => void;
}

/** Marks that the client did not come, or takes that back. */
export function AbsenceButton({ block, onDone }: AbsenceButtonProps) {
  const { tx } = useAgendaLang();
  const isAbsent = Boolean(block.no_show_at);
  const mark = useItemWrite<boolean>({
    write: (absent) => api.pro.markNoShow(block.id, absent),
    onDone: (absent) => onDone(absent ? tx.absenceNoted : tx.notAbsent),
    introduce: (failure) =>
      ['ALREADY_PAID', 'ATTENDANCE_TOO_EARLY'].includes(toApiError(failure).code)
        ? tx.paidOrNotStarted
        : undefined,
  });
  return (
    <SheetPart>
      <Button
        variant="secondary"
        icon="person-remove-outline"
        title={isAbsent ? tx.notAbsent : tx.absent}
        loading={mark.isPending}
        onPress={() => mark.run(!isAbsent)}
      />
    </SheetPart>
  );
}

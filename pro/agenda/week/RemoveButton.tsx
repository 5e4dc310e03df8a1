import { api } from '@/core/api/backend';
import { Button, confirm } from '@/shell/ui';

import { useAgendaLang } from '../useAgendaLang';
import { SheetPart } from './SheetPart';
import { useItemWrite } from './useItemWrite';

export interface RemoveButtonProps {
  blockId: string;
  times: string;
  onRemoved: () => void;
}

/** Gives the time of an entry back to clients. */
export function RemoveButton({ blockId, times, onRemoved }: RemoveButtonProps) {
  const { tx } = useAgendaLang();
  const remove = useItemWrite({ write: () => api.pro.deleteBlock(blockId), onDone: onRemoved });
  const ask = async () => {
    if (await confirm(tx.remove, times, { ok: tx.removeOk, cancel: tx.cancel })) remove.run();
  };
  return (
    <SheetPart>
      <Button
        variant="danger"
        icon="trash-outline"
        title={tx.removeOk}
        loading={remove.isPending}
        onPress={() => void ask()}
      />
    </SheetPart>
  );
}

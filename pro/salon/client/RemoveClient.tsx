import { useEffect, useRef } from 'react';

import { api } from '@/core/api/backend';
import type { ProClientDetail } from '@/core/api/records';
import { useLang, type SaveRunner } from '@/pro/kit';
import { Button, confirm, Gap, T } from '@/shell/ui';

import { clientsText } from '../clients/clientsText';
import type { ClientWrite } from './ClientWrite';

export interface RemoveClientProps {
  client: ProClientDetail;
  save: SaveRunner<ClientWrite>;
  onRemoved: () => void;
}

/** Takes a client out of the book; one with an account stays there, and only loses the note. */
export function RemoveClient({ client, save, onRemoved }: RemoveClientProps) {
  const tx = clientsText(useLang().lang);
  const isKavo = client.from_kavo;
  const action = isKavo ? tx.removeKavo : tx.remove;
  const help = isKavo ? tx.removeKavoHelp : tx.removeHelp;

  // Another screen may be open by the time of the answer.
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const remove = async () => {
    if (!(await confirm(action, help, { ok: action, cancel: tx.cancel }))) return;
    await save.run(
      'delete',
      async () => {
        await api.pro.deleteClient(client.id);
        // Before the file is read again, and found missing.
        if (!isKavo && isOpen.current) onRemoved();
      },
      isKavo ? tx.ok.saved : tx.ok.clientDeleted,
    );
  };
  return (
    <>
      <Button
        variant="danger"
        icon="trash-outline"
        title={action}
        loading={save.busy === 'delete'}
        onPress={() => void remove()}
      />
      <Gap size="sm" />
      <T variant="small" color="textMuted" center>
        {help}
      </T>
    </>
  );
}

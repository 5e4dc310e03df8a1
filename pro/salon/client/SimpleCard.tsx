import { api } from '@/core/api/backend';
import type { ProClientDetail } from '@/core/api/records';
import { cutText } from '@/core/domain/cutText';
import { Panel, useLang, type SaveRunner } from '@/pro/kit';
import { Button, Input, T } from '@/shell/ui';

import { clientsText } from '../clients/clientsText';
import type { ClientWrite } from './ClientWrite';
import { useStoredText } from './useStoredText';

export interface SimpleCardProps {
  client: ProClientDetail;
  save: SaveRunner<ClientWrite>;
}

/** A first name and a note. */
export function SimpleCard({ client, save }: SimpleCardProps) {
  const tx = clientsText(useLang().lang);
  const [name, setName, keepName] = useStoredText(client.name);
  const [note, setNote, keepNote] = useStoredText(client.note ?? '');
  const isBusy = save.busy === 'save';

  const store = async () => {
    const isSaved = await save.run(
      'save',
      () => api.pro.saveClient(client.id, cutText(name.trim(), 60), note.trim()),
      tx.ok.clientSaved,
    );
    if (!isSaved) return;
    keepName();
    keepNote();
  };
  return (
    <Panel title={tx.card}>
      {client.from_kavo ? (
        <T variant="small" color="textMuted">
          {tx.nameKavo}
        </T>
      ) : (
        <Input
          label={tx.name}
          hint={tx.nameHelp}
          value={name}
          onChangeText={setName}
          maxLength={60}
          autoComplete="off"
          editable={!isBusy}
        />
      )}
      <Input
        multiline
        label={tx.note}
        hint={tx.noteHelp}
        value={note}
        onChangeText={setNote}
        maxLength={500}
        editable={!isBusy}
      />
      <Button
        icon="checkmark"
        title={tx.save}
        loading={isBusy}
        disabled={!client.from_kavo && !name.trim()}
        disabledReason
        onPress={() => void store()}
      />
    </Panel>
  );
}

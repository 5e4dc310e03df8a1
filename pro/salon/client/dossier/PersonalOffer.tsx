import { useState } from 'react';

import { api } from '@/core/api/backend';
import { useLang, useSave } from '@/pro/kit';
import { Button, Input, T } from '@/shell/ui';

import { clientsText } from '../../clients/clientsText';
import { SavedNotice } from '../SavedNotice';

/** A message to one client who accepts the salon's offers; the server refuses it for others. */
export function PersonalOffer({ clientId }: { clientId: string }) {
  const tx = clientsText(useLang().lang);
  const save = useSave();
  const [text, setText] = useState('');
  const isBusy = save.busy !== null;

  const send = async () => {
    const isSent = await save.run(
      'offer',
      () => api.salon.offer(clientId, text.trim()),
      tx.ok.saved,
      tx.offerSend,
    );
    if (isSent) setText('');
  };
  return (
    <>
      <T variant="small" color="textMuted">
        {tx.offerHelp}
      </T>
      <Input
        multiline
        label={tx.offerLabel}
        value={text}
        onChangeText={setText}
        maxLength={500}
        editable={!isBusy}
      />
      <Button
        icon="paper-plane-outline"
        title={tx.offerSend}
        loading={isBusy}
        disabled={!text.trim()}
        disabledReason
        onPress={() => void send()}
      />
      <SavedNotice text={save.flash} />
    </>
  );
}

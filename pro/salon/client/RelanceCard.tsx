import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api/backend';
import type { RelanceStatus } from '@/core/api/records';
import { RELANCE_TEMPLATES, type RelanceTemplate } from '@/core/domain/relanceTemplates';
import { spacing } from '@/core/domain/theme';
import { errorText } from '@/core/i18n/translate';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Panel, useLang, type SaveRunner } from '@/pro/kit';
import { Button, Chip, Input, Notice, T } from '@/shell/ui';

import { clientsText } from '../clients/clientsText';
import type { ClientWrite } from './ClientWrite';
import { clientFileQueries } from './clientFileQueries';

export interface RelanceCardProps {
  clientId: string;
  save: SaveRunner<ClientWrite>;
}

/** Invites a client to come back; hidden while nobody knows whether that is allowed. */
export function RelanceCard({ clientId, save }: RelanceCardProps) {
  const { lang, day } = useLang();
  const tx = clientsText(lang);
  const status = useQuery(clientFileQueries.relance(clientId)).data;
  const stats = useQuery(clientFileQueries.relanceStats()).data;
  if (!status) return null;
  return (
    <Panel title={tx.relance} hint={tx.relanceHelp}>
      {status.last_at && <T variant="small">{tx.relanceLast(day(status.last_at))}</T>}
      {status.can ? <RelanceForm clientId={clientId} save={save} /> : <WhyNot status={status} />}
      {stats && stats.sent > 0 && (
        <T variant="small" color="textMuted">
          {tx.relanceStats(stats.sent, stats.booked)}
        </T>
      )}
    </Panel>
  );
}

function WhyNot({ status: { reason, next_at } }: { status: RelanceStatus }) {
  const { t } = useI18n();
  const { lang, day } = useLang();
  const text =
    reason === 'RELANCE_TOO_SOON' && next_at
      ? clientsText(lang).relanceNext(day(next_at))
      : errorText(t, reason ?? 'UNKNOWN');
  return <Notice tone="neutral" text={text} />;
}

function RelanceForm({ clientId, save }: RelanceCardProps) {
  const tx = clientsText(useLang().lang);
  const [template, choose] = useState<RelanceTemplate>('miss');
  const [sentence, setSentence] = useState('');
  const isBusy = save.busy === 'relance';

  const send = async () => {
    const text = sentence.trim() || undefined;
    const isSent = await save.run(
      'relance',
      () => api.pro.sendRelance(clientId, template, text),
      tx.ok.relanceSent,
      tx.relance,
    );
    if (isSent) setSentence('');
  };
  return (
    <>
      <T variant="caption">{tx.relanceTemplate}</T>
      <View role="radiogroup" aria-label={tx.relanceTemplate} style={styles.templates}>
        {RELANCE_TEMPLATES.map((name) => (
          <Chip
            key={name}
            radio
            label={tx.relanceTemplates[name]}
            selected={name === template}
            onPress={() => choose(name)}
          />
        ))}
      </View>
      <Input
        multiline
        label={tx.relanceText}
        hint={tx.relanceTextHelp}
        value={sentence}
        onChangeText={setSentence}
        maxLength={160}
        editable={!isBusy}
      />
      <Button
        icon="notifications-outline"
        title={tx.relanceSend}
        loading={isBusy}
        onPress={() => void send()}
      />
    </>
  );
}

const styles = StyleSheet.create({ templates: { gap: spacing.md, alignItems: 'flex-start' } });

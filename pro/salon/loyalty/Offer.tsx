import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api/backend';
import type { OfferAllStatus } from '@/core/api/records';
import { toMs } from '@/core/domain/instants';
import { spacing } from '@/core/domain/theme';
import { useLang, type SaveRunner } from '@/pro/kit';
import { Button, confirm, Input, Query, T } from '@/shell/ui';

import { fidelityText } from './fidelityText';
import { loyaltyQueries } from './loyaltyQueries';

const MAX_OFFER = 300;

export interface OfferProps {
  run: SaveRunner<'offer'>['run'];
  busy: boolean;
}

/** One short message to every client who accepts offers, at most once a week. */
export function Offer({ run, busy }: OfferProps) {
  const { lang, day } = useLang();
  const fx = fidelityText(lang);
  const status = useQuery(loyaltyQueries.offerStatus());
  const [text, setText] = useState('');
  const [openedAt] = useState(Date.now);
  const body = text.trim();

  const blockedBy = ({ next_allowed_at: next, recipients }: OfferAllStatus) => {
    if (next && toMs(next) > openedAt) return fx.offerNext(day(next));
    if (recipients === 0) return fx.offerNoOne;
    return body ? undefined : fx.offerEmpty;
  };

  const send = async (recipients: number) => {
    const buttons = { ok: fx.offerSend, cancel: fx.cancel };
    if (!(await confirm(fx.offerSend, fx.offerConfirm(recipients), buttons))) return;
    const isSent = await run(
      'offer',
      () => api.salon.offerAll(body),
      fx.offerSent(recipients),
      fx.offerSend,
    );
    // What was typed meanwhile is another offer.
    if (isSent) setText((typed) => (typed.trim() === body ? '' : typed));
  };

  return (
    <Query query={status}>
      {(known) => {
        const reason = blockedBy(known);
        return (
          <View style={styles.panel}>
            <T variant="small" color="textMuted">
              {fx.offerHelp}
            </T>
            <T>{fx.offerRecipients(known.recipients)}</T>
            <Input
              multiline
              label={fx.offerLabel}
              placeholder={fx.offerPh}
              maxLength={MAX_OFFER}
              value={text}
              onChangeText={setText}
            />
            <T variant="small" color="textMuted">
              {fx.offerRules}
            </T>
            <Button
              icon="paper-plane-outline"
              title={fx.offerSend}
              loading={busy}
              disabled={reason !== undefined}
              disabledReason={reason}
              onPress={() => void send(known.recipients)}
            />
          </View>
        );
      }}
    </Query>
  );
}

const styles = StyleSheet.create({ panel: { gap: spacing.md } });

import { useState } from 'react';
import { View } from 'react-native';

import type { ClientDuplicate, DuplicateClient } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import type { FeatureTexts } from '@/core/domain/types';
import { useLang } from '@/pro/kit';
import { isolate, makeStyles } from '@/shell/theme';
import { Button, Chip, T } from '@/shell/ui';

import { clientsText } from './clientsText';

export interface DuplicateProposalProps {
  pair: ClientDuplicate;
  isMerging: boolean;
  merge: () => void;
}

/** Two records that may be one person; a tick says that they are. */
export function DuplicateProposal({ pair, isMerging, merge }: DuplicateProposalProps) {
  const styles = useStyles();
  const { lang, rtl } = useLang();
  const tx = clientsText(lang);
  const [isSame, setIsSame] = useState(false);
  return (
    <View style={styles.proposal}>
      {pair.match === 'close' && (
        <T variant="caption" color="textMuted">
          {tx.dupClose}
        </T>
      )}
      <ClientLine client={pair.keep} />
      <ClientLine client={pair.merge} lead={rtl ? '→ ' : '← '} />
      <View style={styles.chip}>
        <Chip label={tx.sameClient} selected={isSame} onPress={() => setIsSame(!isSame)} />
      </View>
      <Button
        icon="git-merge-outline"
        title={tx.mergeInto(pair.keep.name)}
        loading={isMerging}
        disabled={!isSame}
        disabledReason={tx.sameFirst}
        onPress={merge}
      />
    </View>
  );
}

function ClientLine({ client, lead = '' }: { client: DuplicateClient; lead?: string }) {
  const { lang } = useLang();
  const facts = [
    `${NUMBER[lang]} ${client.client_number}`,
    ...(client.from_kavo ? ['Kavo'] : []),
    clientsText(lang).visits(client.visits),
  ];
  return (
    <T variant="bodyStrong">
      {`${lead}${isolate(client.name)} `}
      <T variant="small" color="textMuted">
        {facts.join(' · ')}
      </T>
    </T>
  );
}

const NUMBER: FeatureTexts<string> = { fr: 'n°', ar: 'رقم', en: 'no.', es: 'n.º' };

const useStyles = makeStyles((colors) => ({
  proposal: {
    gap: spacing.sm,
    paddingTop: spacing.md,
    borderTopWidth: 1,
    borderTopColor: colors.border,
  },
  chip: { alignItems: 'flex-start' },
}));

import { useState } from 'react';

import type { ClientDuplicate } from '@/core/api/records';
import { useI18n } from '@/core/i18n/I18nProvider';
import { useLang } from '@/pro/kit';
import { Button, Card, T } from '@/shell/ui';

import { clientsText } from './clientsText';
import { DuplicateProposal } from './DuplicateProposal';
import { mergeOf } from './useMergeClients';

const SHOWN_FIRST = 10;

export interface DuplicateClientsProps {
  pairs: readonly ClientDuplicate[];
  /** The write under way. */
  busy: string | null;
  merge: (pair: ClientDuplicate) => void;
}

export function DuplicateClients({ pairs, busy, merge }: DuplicateClientsProps) {
  const { t } = useI18n();
  const { lang } = useLang();
  const tx = clientsText(lang);
  const [showsAll, setShowsAll] = useState(false);
  const shown = showsAll ? pairs : pairs.slice(0, SHOWN_FIRST);
  return (
    <Card>
      <T variant="heading" role="heading">{`${tx.dupTitle} · ${pairs.length}`}</T>
      <T variant="small" color="textMuted">
        {tx.dupHelp}
      </T>
      {shown.map((pair) => (
        <DuplicateProposal
          // By both: what was ticked for one pair counts for no other.
          key={`${pair.keep.id} ${pair.merge.id}`}
          pair={pair}
          isMerging={busy === mergeOf(pair)}
          merge={() => merge(pair)}
        />
      ))}
      {shown.length < pairs.length && (
        <Button variant="ghost" title={t('common.seeAll')} onPress={() => setShowsAll(true)} />
      )}
    </Card>
  );
}

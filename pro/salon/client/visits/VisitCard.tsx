import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type {
  SalonClientRecord,
  SalonMember,
  SalonVisit,
  SalonVisitVersion,
} from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { setApart } from '@/core/i18n/setApart';
import { Panel, useLang } from '@/pro/kit';
import { ltr } from '@/shell/theme';
import { T } from '@/shell/ui';

import { clientsText } from '../../clients/clientsText';
import { Fold } from './Fold';
import { VisitForm } from './VisitForm';

export interface VisitCardProps {
  visit: SalonVisit;
  client: SalonClientRecord;
  members: readonly SalonMember[];
}

/** One visit, who wrote it, what it said before, and its correction. */
export const VisitCard = memo(function VisitCard({ visit, client, members }: VisitCardProps) {
  const { lang, day } = useLang();
  const tx = clientsText(lang);
  const [open, setOpen] = useState({ versions: false, edit: false });
  const versions = visit.versions ?? [];

  const lines = [
    [tx.formula, visit.formula],
    [tx.products, visit.products],
    [tx.visitNote, visit.note],
    [tx.member, members.find(({ id }) => id === visit.member_id)?.name],
    [tx.returnOn, visit.return_on && day(visit.return_on)],
  ] as const;
  return (
    <Panel>
      <View style={styles.head}>
        <T variant="bodyStrong" style={styles.service}>
          {visit.prestation}
        </T>
        <T variant="small" color="textMuted">
          {day(visit.visited_at)}
        </T>
      </View>
      {lines.map(
        ([label, value]) =>
          value && (
            <View key={label}>
              <T variant="small" color="textMuted">
                {label}
              </T>
              <T>{value}</T>
            </View>
          ),
      )}
      <WrittenBy visit={visit} />
      {versions.length > 0 && (
        <Fold
          flat
          title={tx.versions(versions.length)}
          open={open.versions}
          onToggle={() => setOpen({ ...open, versions: !open.versions })}
        >
          {versions.map((version) => (
            <Version key={version.written_at} version={version} />
          ))}
        </Fold>
      )}
      <Fold
        flat
        title={tx.editVisit}
        open={open.edit}
        onToggle={() => setOpen({ ...open, edit: !open.edit })}
      >
        <VisitForm
          client={client}
          members={members}
          visit={visit}
          onDone={() => setOpen((now) => ({ ...now, edit: false }))}
        />
      </Fold>
    </Panel>
  );
});

function WrittenBy({ visit: { author_name, updated_by_name, updated_at } }: { visit: SalonVisit }) {
  const { lang, stamp } = useLang();
  const tx = clientsText(lang);
  const parts = [
    author_name && tx.writtenBy(author_name),
    updated_by_name && updated_at && tx.correctedBy(updated_by_name, stamp(updated_at)),
  ].filter(Boolean);
  if (parts.length === 0) return null;
  return (
    <T variant="small" color="textMuted">
      {parts.join(' · ')}
    </T>
  );
}

function Version({ version }: { version: SalonVisitVersion }) {
  const { lang, stamp } = useLang();
  const tx = clientsText(lang);
  const { written_at, written_by, prestation, formula, products, note, return_on } = version;
  const returnOn = return_on && `${tx.returnOn} ${ltr(return_on)}`;
  const content = [prestation, formula, products, note, returnOn];
  return (
    <View>
      <T variant="caption">
        {[stamp(written_at), written_by && setApart(written_by, lang)].filter(Boolean).join(' · ')}
      </T>
      <T variant="small">{content.filter(Boolean).join(' · ')}</T>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.sm },
  service: { flex: 1 },
});

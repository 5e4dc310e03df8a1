import type { ProDossier } from '@/core/api/records';
import { usePro } from '@/pro/kit';
import { applicationParts, type ApplicationPart } from '@/pro/menu';
import { accountText } from '@/pro/texts';
import { Button, Notice } from '@/shell/ui';

import { documentsLocked } from './documentsLocked';

export interface MissingPartsProps {
  dossier: ProDossier;
  /** To a path of the professionals' space. */
  go?: (href: string) => void;
  /** To the documents, on this page. */
  toDocuments: () => void;
}

/** Says what keeps clients from booking, and leads there. */
export function MissingParts({ dossier, go, toDocuments }: MissingPartsProps) {
  const { tx, locale } = usePro();
  const text = tx.profile;
  const names = accountText(locale);
  const leadTo: Record<ApplicationPart['part'], (() => void) | undefined> = {
    services: go && (() => go('/pro/prestations')),
    place: go && (() => go('/pro/prestations?lieu=1')),
    zones: go && (() => go('/pro/prestations?lieu=1')),
    identity: toDocuments,
  };
  return (
    <>
      {dossier.availability.length === 0 && (
        <>
          <Notice tone="warning" text={text.noHours} />
          {go && (
            <Button
              variant="ghost"
              icon="time-outline"
              title={text.addHours}
              onPress={() => go('/pro/disponibilites')}
            />
          )}
        </>
      )}
      {missingParts(dossier).map((part) => (
        <Missing
          key={part}
          text={text.missing(names[part])}
          title={names[part]}
          onPress={leadTo[part]}
        />
      ))}
    </>
  );
}

/** Besides the hours. Services and places have no page before the approval, which asks for them. */
function missingParts(dossier: ProDossier): ApplicationPart['part'][] {
  const isApproved = dossier.professional.status === 'approved';
  return applicationParts(dossier)
    .filter(({ isDone }) => !isDone)
    .map(({ part }) => part)
    .filter((part) => (part === 'identity' ? !documentsLocked(dossier) : isApproved));
}

interface MissingProps {
  text: string;
  title: string;
  onPress: (() => void) | undefined;
}

const Missing = ({ text, title, onPress }: MissingProps) => (
  <>
    <Notice tone="warning" text={text} />
    {onPress && <Button variant="ghost" icon="create-outline" title={title} onPress={onPress} />}
  </>
);

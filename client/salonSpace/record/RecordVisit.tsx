import type { SalonVisit } from '@/core/api/records';
import { useI18n } from '@/core/i18n/I18nProvider';
import { ltr } from '@/shell/theme';
import { Card, Gap, T } from '@/shell/ui';

import { clientRecordText } from './clientRecordText';

export function RecordVisit({ visit }: { visit: SalonVisit }) {
  const { locale } = useI18n();
  const text = clientRecordText(locale);
  const { author_name, updated_by_name } = visit;
  const writers = [
    author_name && `${text.writtenBy} ${author_name}`,
    updated_by_name && `${text.correctedBy} ${updated_by_name}`,
  ].filter(Boolean);
  return (
    <>
      <Card>
        <T variant="heading" role="heading">
          {visit.prestation}
        </T>
        <T variant="small" color="textMuted">
          {visit.visited_at}
        </T>
        {visit.formula ? <T>{visit.formula}</T> : null}
        {visit.products ? <T>{visit.products}</T> : null}
        {visit.note ? <T>{visit.note}</T> : null}
        {visit.return_on && <T color="accent">{`${text.returnOn} : ${ltr(visit.return_on)}`}</T>}
        {writers.length > 0 && (
          <T variant="small" color="textMuted">
            {writers.join(' · ')}
          </T>
        )}
      </Card>
      <Gap />
    </>
  );
}

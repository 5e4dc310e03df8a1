import { useEffect, useMemo, useState } from 'react';

import { usePro } from '@/pro/kit';
import { Button, T } from '@/shell/ui';

import { ImportRow } from './ImportRow';
import { commonChoices, offerParentsOf } from './importRows';
import { importText } from './importText';
import type { PriceImportList, PriceImportOptions } from './usePriceImport';

export interface ImportLinesProps extends Pick<
  PriceImportOptions,
  'services' | 'categories' | 'mine'
> {
  list: PriceImportList;
}

/** What was read, to be checked line by line and then saved. */
export function ImportLines({ services, categories, mine, list }: ImportLinesProps) {
  const { locale } = usePro();
  const t = importText(locale);
  const { rows, servicesById, toSave } = list;
  const drawn = useDrawnInTurn(rows.length);
  const choices = useMemo(
    () => commonChoices(services, categories, offerParentsOf(services, categories, mine), t),
    [services, categories, mine, t],
  );
  return (
    <>
      {rows.slice(0, drawn).map((row) => (
        <ImportRow
          key={row.line}
          row={row}
          services={servicesById}
          categories={categories}
          choices={choices}
          current={mine.get(row.choice)}
          duplicateOf={toSave.duplicates.get(row.line)}
          edit={list.edit}
        />
      ))}
      {/* Nothing is saved that was not there to be checked. */}
      {drawn === rows.length && (
        <>
          <T variant="small" color="textMuted">
            {t.hidden}
          </T>
          <Button
            title={toSave.rows.length > 0 ? t.save(toSave.rows.length) : t.nothing}
            disabled={toSave.rows.length === 0}
            loading={list.isSaving}
            onPress={list.save}
          />
        </>
      )}
    </>
  );
}

const ROWS_AT_ONCE = 10;

/** How much of a long list to draw by now: some rows at a time, so that the page still answers. */
function useDrawnInTurn(length: number): number {
  const [drawn, setDrawn] = useState(ROWS_AT_ONCE);
  useEffect(() => {
    if (drawn >= length) return;
    const timer = setTimeout(() => setDrawn(drawn + ROWS_AT_ONCE));
    return () => clearTimeout(timer);
  }, [drawn, length]);
  return Math.min(drawn, length);
}

import { useMemo } from 'react';
import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { Disclosure, Panel, usePro } from '@/pro/kit';
import { makeStyles } from '@/shell/theme';
import { Button, Input, T } from '@/shell/ui';

import { ImportRow } from './ImportRow';
import { commonChoices, offerParentsOf } from './importRows';
import { importText } from './importText';
import { usePriceImport, type PriceImportOptions } from './usePriceImport';

export interface PasteImportProps extends PriceImportOptions {
  /** How many lines to draw; the rest follows as the page is scrolled. */
  shownRows?: number;
}

/** Makes prices out of a list that was copied from somewhere else. */
export function PasteImport({ shownRows = Infinity, ...options }: PasteImportProps) {
  const styles = useStyles();
  const { locale } = usePro();
  const t = importText(locale);
  const { services, categories, mine } = options;
  // Here and not further in: a section that is closed forgets what it holds.
  const list = usePriceImport(options);
  const { text, rows, servicesById, toSave } = list;

  const choices = useMemo(
    () => commonChoices(services, categories, offerParentsOf(services, categories, mine), t),
    [services, categories, mine, t],
  );

  return (
    <Panel>
      <Disclosure title={t.title}>
        <T variant="small">{t.intro}</T>
        <T variant="small" color="textMuted">
          {t.rules}
        </T>
        <Input
          label={t.paste}
          value={text}
          onChangeText={list.setText}
          placeholder={t.pastePh}
          multiline
          numberOfLines={6}
          autoCorrect={false}
          style={styles.paste}
        />
        <View style={styles.buttons}>
          <Button
            icon="document-text-outline"
            title={t.read}
            disabled={text.trim() === ''}
            disabledReason
            onPress={list.read}
            style={styles.read}
          />
          {(text !== '' || rows.length > 0) && (
            <Button variant="ghost" title={t.clear} onPress={list.clear} />
          )}
        </View>
        <View aria-live="polite">{list.message !== '' && <T>{list.message}</T>}</View>
        {rows.slice(0, shownRows).map((row) => (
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
        {rows.length > 0 && (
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
      </Disclosure>
    </Panel>
  );
}

const useStyles = makeStyles(() => ({
  paste: { minHeight: 160 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  read: { flexGrow: 1 },
}));

import { View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { Disclosure, Panel, usePro } from '@/pro/kit';
import { makeStyles } from '@/shell/theme';
import { Button, Input, Spoken, T } from '@/shell/ui';

import { ImportLines } from './ImportLines';
import { importText } from './importText';
import { usePriceImport, type PriceImportOptions } from './usePriceImport';

/** Makes prices out of a list that was copied from somewhere else. */
export function PasteImport(options: PriceImportOptions) {
  const styles = useStyles();
  const { locale } = usePro();
  const t = importText(locale);
  // Here and not further in: a section that is closed forgets what it holds.
  const list = usePriceImport(options);
  const { text, rows } = list;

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
        <Spoken text={list.message} />
        {rows.length > 0 && <ImportLines {...options} list={list} />}
      </Disclosure>
    </Panel>
  );
}

const useStyles = makeStyles(() => ({
  paste: { minHeight: 160 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  read: { flexGrow: 1 },
}));

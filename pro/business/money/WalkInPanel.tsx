import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { Panel, usePro } from '@/pro/kit';
import { layoutText } from '@/pro/texts';
import { Button, T } from '@/shell/ui';

import type { WalkInForm } from './useWalkIn';
import { WalkInFields } from './WalkInFields';

/** For a client who came without an appointment: a question that opens a short form. */
export function WalkInPanel({ form }: { form: WalkInForm }) {
  const { tx, locale } = usePro();
  const t = layoutText(locale);

  if (!form.isOpen) {
    return (
      <Panel>
        <View style={styles.line}>
          <View style={styles.texts}>
            <T variant="bodyStrong">{t.walkInAsk}</T>
            <T variant="small" color="textMuted">
              {t.walkInShort}
            </T>
          </View>
          <Button
            variant="secondary"
            icon="add"
            title={t.add}
            accessibilityLabel={`${t.add} · ${tx.cash.walkInTitle}`}
            onPress={form.open}
          />
        </View>
      </Panel>
    );
  }
  return (
    <Panel highlight>
      <View style={styles.line}>
        <T variant="heading" role="heading" style={styles.texts}>
          {tx.cash.walkInTitle}
        </T>
        <Button variant="ghost" title={t.close} onPress={form.close} />
      </View>
      <T variant="small" color="textMuted">
        {tx.cash.walkInHelp}
      </T>
      <WalkInFields form={form} />
    </Panel>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  texts: { flex: 1 },
});

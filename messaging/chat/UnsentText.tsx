import { StyleSheet, View } from 'react-native';

import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { minTouchTarget, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Press, T } from '@/shell/ui';

import { Bubble } from './Bubble';
import type { OutgoingText } from './outbox';
import { useThreadContext } from './ThreadContext';

/** A text on its way, or one that did not get there. */
export function UnsentText({ text: { id, body } }: { text: OutgoingText }) {
  const { t } = useI18n();
  const { sendingId, sendAgain, removeUnsent } = useThreadContext();
  const isSending = id === sendingId;
  const shown = maskContacts(body);
  return (
    <View style={styles.row}>
      <Bubble own meta={t(isSending ? 'chat.sending' : 'chat.failed')}>
        <T color="textOnButton">{shown}</T>
      </Bubble>
      {!isSending && (
        <View style={styles.actions}>
          <TextButton
            title={t('common.delete')}
            label={`${t('common.delete')} : ${shown}`}
            onPress={() => removeUnsent(id)}
          />
          {sendAgain && (
            <TextButton
              title={t('chat.resend')}
              label={`${t('chat.resend')} : ${shown}`}
              onPress={() => sendAgain(id)}
            />
          )}
        </View>
      )}
    </View>
  );
}

function TextButton(props: { title: string; label: string; onPress: () => void }) {
  return (
    <Press role="button" aria-label={props.label} onPress={props.onPress} style={styles.button}>
      <T variant="bodyStrong" color="accent">
        {props.title}
      </T>
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: spacing.xs },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: spacing.lg },
  button: { minHeight: minTouchTarget, justifyContent: 'center', paddingHorizontal: spacing.xs },
});

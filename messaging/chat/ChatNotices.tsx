import { useRouter } from 'expo-router';
import { StyleSheet, View } from 'react-native';

import type { BlockStatus } from '@/core/api/records';
import { textsFor } from '@/core/domain/featureTexts';
import { spacing } from '@/core/domain/theme';
import type { TextKey } from '@/core/i18n/dictionaries';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Card, Notice, T } from '@/shell/ui';

import { useChat } from './ChatContext';
import { proChatText } from './proChatText';

/** What the chat can't do, and why. */
export function ChatNotices({ block }: { block: BlockStatus }) {
  const { t, locale } = useI18n();
  const { booking, role, rules } = useChat();
  const isPro = role === 'professional';
  const isRefused = !isPro && booking.status === 'rejected';
  return (
    <>
      {rules.isPending && (
        <T variant="caption" color="textMuted" center>
          {isPro ? textsFor(proChatText, locale).proLocked : t('chat.afterConfirmShort')}
        </T>
      )}
      {isRefused && <Refusal reason={booking.status_reason} />}
      {block === 'blocked_by_me' ? (
        <Notice tone="neutral" icon="ban-outline" text={t('chat.blockedByMe')} />
      ) : block === 'blocked' ? (
        <Notice tone="neutral" text={t('chat.blockedMe')} />
      ) : (
        !rules.isOpen && (
          <Notice tone="neutral" text={t(isRefused ? 'chat.closedShort' : 'chat.closed')} />
        )
      )}
    </>
  );
}

/** The reasons that professionals can choose; one in their own words stays between them and us. */
const reasons: Readonly<Record<string, TextKey>> = {
  'Indisponible ce jour': 'chat.reasonUnavailable',
  'Hors de ma zone': 'chat.reasonZone',
};

function Refusal({ reason }: { reason: string | null }) {
  const { t } = useI18n();
  const router = useRouter();
  const known = reason !== null && Object.hasOwn(reasons, reason) ? reasons[reason] : undefined;
  return (
    <Card>
      <T variant="bodyStrong" color="danger" role="heading">
        {t('chat.refusedTitle')}
      </T>
      <T>{t(known ?? 'chat.refusedDefault')}</T>
      <View style={styles.button}>
        <Button
          variant="secondary"
          title={t('chat.seeOthers')}
          onPress={() => router.replace('/(tabs)')}
        />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({ button: { marginTop: spacing.xs } });

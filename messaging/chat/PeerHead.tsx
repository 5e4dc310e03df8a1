import { useRouter } from 'expo-router';
import { View } from 'react-native';

import { peerPresence } from '@/core/domain/peerPresence';
import { minTouchTarget, spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Avatar, Press, T } from '@/shell/ui';
import { useNow } from '@/shell/ui/useNow';

import type { PeerStatus } from '../presence/usePeerStatus';
import { useChat } from './ChatContext';
import { seenText } from './seenText';

/** The other person, who opens their profile, and whether they are there. */
export function PeerHead({ status }: { status: PeerStatus }) {
  const { t, locale } = useI18n();
  const router = useRouter();
  const styles = useStyles();
  const now = useNow();
  const { booking, peer, role } = useChat();
  const isPro = role === 'professional';
  const name = peer.name || t('chat.title');
  // The clock here turns once a minute: what came since then counts from now on.
  const presence = peerPresence(
    status.seenAt,
    Math.max(now, Date.parse(status.seenAt ?? '') || 0),
    status.online,
  );
  return (
    <Press
      role="button"
      aria-label={isPro ? name : `${name}, ${t('chat.profile')}`}
      onPress={() =>
        router.push({
          pathname: '/booking/profile/[id]',
          params: { id: booking.id, ...(isPro && { side: 'pro' }) },
        })
      }
      style={styles.head}
    >
      <Avatar size={32} name={peer.name || '?'} photo={peer.photo} />
      <View style={styles.texts}>
        <T variant="bodyStrong" numberOfLines={1}>
          {name}
        </T>
        {status.typing ? (
          <T variant="caption" color="accent" numberOfLines={1}>
            {t('chat.typing')}…
          </T>
        ) : (
          presence && (
            <View style={styles.seen}>
              {presence.kind === 'online' && <View style={styles.online} />}
              <T variant="caption" color="textMuted" numberOfLines={1} style={styles.text}>
                {seenText(presence, t, locale)}
              </T>
            </View>
          )
        )}
      </View>
    </Press>
  );
}

const useStyles = makeStyles(() => ({
  head: {
    flex: 1,
    minHeight: minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
  texts: { flex: 1 },
  seen: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  online: { width: 8, height: 8, borderRadius: 4, backgroundColor: '#2E9E5B' },
  text: { flexShrink: 1 },
}));

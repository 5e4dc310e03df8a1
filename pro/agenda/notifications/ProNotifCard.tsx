import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { View } from 'react-native';

import { api } from '@/core/api/backend';
import { minTouchTarget, spacing } from '@/core/domain/theme';
import { makeStyles } from '@/shell/theme';
import { Badge, Button, Card, Icon, Pressable, Query, T } from '@/shell/ui';

import { notificationQueries } from '@/market/notifications/notificationQueries';
import { NotificationTextsWait } from '@/market/notifications/notificationTexts';

import { useAgendaLang } from '../useAgendaLang';
import { useShownNotification } from './useShownNotification';

const SHOWN = 5;

/** The latest notifications of a professional; it can be folded. */
export function ProNotifCard() {
  const styles = useStyles();
  const queryClient = useQueryClient();
  const { tx, dateTime } = useAgendaLang();
  const shown = useShownNotification();
  const [isOpen, setIsOpen] = useState(true);
  const query = useQuery(notificationQueries.list());
  const unread = (query.data ?? []).filter(({ read_at }) => !read_at).length;

  const markRead = useMutation({
    meta: { quiet: true },
    mutationFn: () => api.markNotificationsRead(),
    onSuccess: () =>
      queryClient.invalidateQueries({ queryKey: notificationQueries.list().queryKey }),
  });

  return (
    <Card>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={({ pressed }) => [styles.head, pressed && styles.pressed]}
      >
        <Icon name="notifications-outline" color="accent" />
        <T variant="heading" style={styles.title}>
          {tx.notifications}
        </T>
        {unread > 0 && <Badge tone="warning" label={String(unread)} />}
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={18} color="textMuted" />
      </Pressable>
      {isOpen && unread > 0 && (
        <Button
          title={tx.markRead}
          loading={markRead.isPending}
          onPress={() => markRead.mutate()}
          style={styles.markRead}
        />
      )}
      {isOpen && (
        <Query query={query}>
          {(rows) =>
            !shown ? (
              <NotificationTextsWait />
            ) : rows.length === 0 ? (
              <T color="textMuted">{tx.noNotif}</T>
            ) : (
              rows.slice(0, SHOWN).map((row) => {
                const { title, body } = shown(row);
                return (
                  <View key={row.id} style={styles.row}>
                    <T variant={row.read_at ? 'body' : 'bodyStrong'}>{title}</T>
                    <T variant="small" color="textMuted">
                      {[body, dateTime(row.created_at)].filter(Boolean).join(' · ')}
                    </T>
                  </View>
                );
              })
            )
          }
        </Query>
      )}
    </Card>
  );
}

const useStyles = makeStyles((colors) => ({
  head: {
    minHeight: minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
  pressed: { opacity: 0.7 },
  title: { flex: 1 },
  markRead: { alignSelf: 'flex-start' },
  row: { paddingVertical: spacing.sm, borderTopWidth: 1, borderTopColor: colors.border },
}));

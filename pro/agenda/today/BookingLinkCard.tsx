import { router } from 'expo-router';
import type { Ref } from 'react';
import { View } from 'react-native';

import type { Professional } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { bookingLinkOf, whyNoLink, withoutScheme } from '@/pro/kit';
import { makeStyles } from '@/shell/theme';
import { Card, Icon, T } from '@/shell/ui';
import { forwardChevron } from '@/shell/ui/forwardChevron';

import { useAgendaLang } from '../useAgendaLang';

export interface BookingLinkCardProps {
  professional: Professional;
  ref?: Ref<View>;
}

/** The address at which clients book; it opens the page that shares and prints it. */
export function BookingLinkCard({ professional, ref }: BookingLinkCardProps) {
  const styles = useStyles();
  const { tx, rtl } = useAgendaLang();
  const link = bookingLinkOf(professional);
  return (
    <View ref={ref} collapsable={false}>
      <Card onPress={() => router.push('/pro-espace/qr-liens')} style={styles.card}>
        <Icon name="qr-code-outline" size={26} color="accent" />
        <View style={styles.texts}>
          <T variant="bodyStrong">{tx.link}</T>
          {link ? (
            <T variant="small" color="textMuted" numberOfLines={1} style={styles.link}>
              {withoutScheme(link)}
            </T>
          ) : (
            <T variant="small" color="textMuted" numberOfLines={3}>
              {whyNoLink(professional.status, tx)}
            </T>
          )}
        </View>
        <Icon name={forwardChevron(rtl)} size={18} color="textMuted" />
      </Card>
    </View>
  );
}

const useStyles = makeStyles(() => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  texts: { flex: 1 },
  link: { writingDirection: 'ltr' },
}));

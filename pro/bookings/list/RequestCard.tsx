import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { api } from '@/core/api/backend';
import type { BookingSeries, ProBookingView } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import { setApart } from '@/core/i18n/setApart';
import type { ProBookingAction } from '@/pro/kit';
import { isolate, makeStyles } from '@/shell/theme';
import { Button, Card, Pressable, T } from '@/shell/ui';
import { forwardChevron } from '@/shell/ui/forwardChevron';

import { openBooking, useProCatalog } from '@/pro/kit';
import type { RunProAction } from '../useProAction';
import { useProLang } from '../useProLang';
import { AnswerDeadline } from './AnswerDeadline';
import { Meta } from './Meta';
import { PriceOffers } from './PriceOffers';
import { RescheduleBox } from './RescheduleBox';
import { SeriesBox } from './SeriesBox';

export interface RequestCardProps {
  booking: ProBookingView;
  series: BookingSeries | undefined;
  now: number;
  busy: ProBookingAction | null;
  run: RunProAction;
}

/** A request that waits for its answer. */
export function RequestCard({ booking, series, now, busy, run }: RequestCardProps) {
  const styles = useStyles();
  const { tx, locale, rtl, money, when, duration } = useProLang();
  const { serviceName, zoneName } = useProCatalog();
  const [isPressed, setIsPressed] = useState(false);

  const { id, quantity } = booking;
  const service = serviceName(booking);
  const start = when(booking.scheduled_start);
  const inSalon = booking.location_mode === 'salon';
  const label = `${setApart(service, locale)} · ${start}`;
  const open = () => openBooking(id);
  const act: RunProAction = (key, work) => run(key, work, label);

  return (
    <Card style={[styles.card, isPressed && styles.pressed]}>
      {/* Below the rest, so that a press beside the buttons opens the booking too. */}
      <Pressable
        role="button"
        aria-label={label}
        onPress={open}
        onPressIn={() => setIsPressed(true)}
        onPressOut={() => setIsPressed(false)}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.head}>
        <T variant="title" numberOfLines={2} style={styles.title}>
          {(series ? '↻ ' : '') + service + (quantity > 1 ? ` × ${quantity}` : '')}
        </T>
        <T variant="heading">{money(booking.total_cents)}</T>
      </View>
      {series && <SeriesBox b={booking} s="pending" sr={series} busy={busy} act={act} />}
      <View style={styles.facts}>
        <Meta icon="calendar-outline" text={`${start} · ${duration(booking.duration_minutes)}`} />
        <Meta
          icon={inSalon ? 'storefront-outline' : 'home-outline'}
          text={`${inSalon ? tx.salon : tx.home} · ${zoneName(booking.zone_name)}`}
        />
        <Meta icon="person-outline" text={isolate(booking.customer_first_name || '—')} />
        <AnswerDeadline expiresAt={booking.expires_at} now={now} />
        <PriceOffers booking={booking} />
      </View>
      <RescheduleBox b={booking} s="pending" busy={busy} act={act} />
      <View style={styles.actions}>
        <Button
          variant="strong"
          icon="checkmark"
          title={tx.accept}
          loading={busy === 'accept'}
          onPress={() => void act('accept', () => api.pro.respond(id, true))}
          style={[styles.action, styles.accept]}
        />
        <Button
          variant="secondary"
          icon={forwardChevron(rtl)}
          title={tx.seeDetail}
          onPress={open}
          style={styles.action}
        />
      </View>
    </Card>
  );
}

const useStyles = makeStyles((colors) => ({
  card: { gap: spacing.md, borderWidth: 1.5, borderColor: colors.accent },
  pressed: { opacity: 0.8 },
  head: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: spacing.md,
    pointerEvents: 'none',
  },
  title: { flex: 1 },
  facts: { gap: spacing.sm, pointerEvents: 'none' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  // Narrow enough for both to fit beside each other on a phone; with large letters each fills a line.
  action: { paddingHorizontal: spacing.md, flexGrow: 1 },
  accept: { flexGrow: 100 },
}));

import { View } from 'react-native';

import type { ProBookingView } from '@/core/api/records';
import { zonedDay, zonedHm } from '@/core/domain/brandTime';
import { toMs } from '@/core/domain/instants';
import { radius, spacing } from '@/core/domain/theme';
import { weekdayOf } from '@/core/domain/zonedTime';
import { isolate, makeStyles, roomForWords } from '@/shell/theme';
import { Card, Eyebrow, T } from '@/shell/ui';

import { openBooking, useProCatalog } from '@/pro/kit';
import { useAgendaLang } from '../useAgendaLang';

export interface NextAppointmentProps {
  booking: ProBookingView;
  today: string;
}

export function NextAppointment({ booking, today }: NextAppointmentProps) {
  const styles = useStyles();
  const { tx, rtl, dateTime } = useAgendaLang();
  const { serviceName, zoneName } = useProCatalog();

  const start = toMs(booking.scheduled_start);
  const place = [
    booking.zone_name && zoneName(booking.zone_name),
    booking.location_mode === 'salon' ? tx.atSalon : tx.atClient,
  ];
  const isToday = zonedDay(start) === today;
  const details = [
    booking.customer_first_name && isolate(booking.customer_first_name),
    place.filter(Boolean).join(tx.listSep),
    !isToday && dateTime(booking.scheduled_start),
  ];
  return (
    <Card onPress={() => openBooking(booking.id)} style={styles.card}>
      <View style={styles.time}>
        {/* At a glance, a time alone reads as today's. */}
        {!isToday && (
          <T variant="caption" color="accent">
            {tx.days[weekdayOf(zonedDay(start))]}
          </T>
        )}
        <T variant="heading" color="accent" style={styles.clock}>
          {zonedHm(start)}
        </T>
      </View>
      <View style={[styles.texts, roomForWords(140)]}>
        <Eyebrow text={tx.nextAppointment} />
        <T variant="heading" numberOfLines={2}>
          {serviceName(booking)}
        </T>
        <T
          variant="small"
          color="textMuted"
          numberOfLines={2}
          style={rtl && { writingDirection: 'rtl' }}
        >
          {details.filter(Boolean).join(' · ')}
        </T>
      </View>
    </Card>
  );
}

const useStyles = makeStyles((colors) => ({
  card: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.md },
  time: {
    alignItems: 'center',
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.md,
    borderRadius: radius.xl,
    backgroundColor: colors.accentSoft,
  },
  clock: { fontVariant: ['tabular-nums'] },
  texts: { flex: 1 },
}));

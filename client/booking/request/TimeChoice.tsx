import { View } from 'react-native';

import { TimeButtons } from '@/client/booking/TimeButtons';
import { useRules } from '@/market/settings/useSettings';
import { earliestLeadHours, leadLabel } from '@/core/domain/bookingRules';
import { minTouchTarget, spacing } from '@/core/domain/theme';
import type { Slot } from '@/core/domain/types';
import { addDays } from '@/core/domain/zonedTime';
import { useI18n } from '@/core/i18n/I18nProvider';
import { makeStyles } from '@/shell/theme';
import { Button, Icon, Loading, Notice, Pressable, Query, Section, T } from '@/shell/ui';

import { timeGroups, type TimeGroup } from './timeGroups';
import type { RequestedWork } from './useRequestedWork';
import type { ChangeDraft, RequestDraft } from './useRequestDraft';
import type { RequestTime } from './useRequestTime';
import { WaitlistPanel } from './WaitlistPanel';

export interface TimeChoiceProps {
  work: RequestedWork;
  time: RequestTime;
  draft: Pick<RequestDraft, 'start' | 'openTimes'>;
  change: ChangeDraft;
}

/** The free times of the shown day. */
export function TimeChoice({ work, time, draft, change }: TimeChoiceProps) {
  const { t, locale } = useI18n();
  const { day, today, isFindingDay } = time;
  const leadHours = earliestLeadHours(useRules(), work.offer.minLeadMinutes);
  return (
    <Section title={t('v4.chooseTime')}>
      {day === today && leadHours > 0 && (
        <T variant="small" color="textMuted">
          {t('booking.todayLead', { delay: leadLabel(leadHours * 60, locale) })}
        </T>
      )}
      {isFindingDay ? (
        <Loading />
      ) : (
        <Query query={time.slots}>
          {(slots) =>
            slots.length > 0 ? (
              <Times slots={slots} day={day} draft={draft} change={change} />
            ) : (
              <NoTimes work={work} time={time} change={change} />
            )
          }
        </Query>
      )}
    </Section>
  );
}

function NoTimes({ work, time, change }: Omit<TimeChoiceProps, 'draft'>) {
  const { t, rtl } = useI18n();
  const { offerId, quantity, inSalon } = work;
  const { day, today } = time;
  const isToday = day === today;
  return (
    <>
      <Notice
        tone="neutral"
        icon="calendar-outline"
        text={t(isToday ? 'booking.noSlotToday' : 'booking.noSlot')}
      />
      {isToday ? (
        <Button
          variant="secondary"
          icon={rtl ? 'arrow-back' : 'arrow-forward'}
          title={t('booking.nextDay')}
          onPress={() => change({ day: addDays(today, 1), start: null })}
        />
      ) : (
        // The screen may be open since yesterday.
        day > today && (
          <WaitlistPanel
            key={offerId + day}
            offerId={offerId}
            day={day}
            quantity={quantity}
            inSalon={inSalon}
          />
        )
      )}
    </>
  );
}

interface TimesProps extends Pick<TimeChoiceProps, 'draft' | 'change'> {
  slots: Slot[];
  day: string;
}

function Times({ slots, day, draft, change }: TimesProps) {
  return timeGroups(slots, draft.start, new Date()).map((group) => {
    const key = `${day}:${group.part}`;
    const isOpen = draft.openTimes[key] ?? group.opensByItself;
    return (
      <View key={key}>
        <GroupHeader
          group={group}
          isOpen={isOpen}
          onPress={() => change({ openTimes: { ...draft.openTimes, [key]: !isOpen } })}
        />
        {isOpen && (
          <TimeButtons
            slots={group.slots}
            selected={draft.start}
            onSelect={(start) => change({ day, start, error: null })}
          />
        )}
      </View>
    );
  });
}

interface GroupHeaderProps {
  group: TimeGroup;
  isOpen: boolean;
  onPress: () => void;
}

function GroupHeader({ group, isOpen, onPress }: GroupHeaderProps) {
  const { t } = useI18n();
  const styles = useStyles();
  const title = `${t(`v4.${group.part}`)} · ${group.slots.length}`;
  return (
    <Pressable
      role="button"
      aria-label={title}
      aria-expanded={isOpen}
      onPress={onPress}
      style={({ pressed }) => [styles.header, pressed && styles.pressed]}
    >
      <T variant="bodyStrong" style={styles.title}>
        {title}
      </T>
      <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} color="textMuted" />
    </Pressable>
  );
}

const useStyles = makeStyles(() => ({
  header: {
    minHeight: minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
  },
  pressed: { opacity: 0.6 },
  title: { flex: 1 },
}));

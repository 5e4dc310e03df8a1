import { useQuery } from '@tanstack/react-query';

import { bookingQueries, type SlotSearch } from '@/client/booking/bookingQueries';
import { TimeButtons } from '@/client/booking/TimeButtons';
import { toMs } from '@/core/domain/instants';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Notice, Query, Section } from '@/shell/ui';

interface MoveTimesProps {
  search: SlotSearch;
  day: string;
  nextDay: string | undefined;
  /** The booking's present start: moving there would be no move. */
  current: string;
  selected: string | null;
  onSelect: (start: string) => void;
  onNextDay: (day: string) => void;
}

export function MoveTimes(props: MoveTimesProps) {
  const { search, day, nextDay, current, selected, onSelect, onNextDay } = props;
  const { t, rtl } = useI18n();
  const slots = useQuery(bookingQueries.slots(search, day));
  return (
    <Section title={t('v4.chooseTime')}>
      <Query query={slots}>
        {(found) => {
          const others = found.filter(({ slot_start }) => toMs(slot_start) !== toMs(current));
          if (others.length > 0) {
            return <TimeButtons slots={others} selected={selected} onSelect={onSelect} />;
          }
          return (
            <>
              <Notice tone="neutral" icon="calendar-outline" text={t('booking.noSlot')} />
              {nextDay && (
                <Button
                  variant="secondary"
                  icon={rtl ? 'arrow-back' : 'arrow-forward'}
                  title={t('booking.nextDay')}
                  onPress={() => onNextDay(nextDay)}
                />
              )}
            </>
          );
        }}
      </Query>
    </Section>
  );
}

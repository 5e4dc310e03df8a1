import { useCallback, useMemo, useState } from 'react';

import { api } from '@/core/api/backend';
import { rulesFromSettings } from '@/core/domain/bookingRules';
import { zonedDay, zonedHm, zonedToUtc } from '@/core/domain/brandTime';
import { ApiError } from '@/core/domain/errors';
import { dateFormatter } from '@/core/domain/formatters';
import { addDays } from '@/core/domain/zonedTime';
import { languageTag } from '@/core/i18n/locales';
import { useSettings } from '@/market/settings/useSettings';
import { Disclosure } from '@/pro/kit';
import { Button, T } from '@/shell/ui';

import { proposeOk, QUARTERS } from '../rules';
import { useAgendaLang } from '../useAgendaLang';
import { ChipStrip } from './ChipStrip';
import { SheetPart } from './SheetPart';
import { useItemWrite } from './useItemWrite';

export interface ProposeFormProps {
  bookingId: string;
  start: number;
  today: string;
  now: number;
  onDone: (note: string) => void;
}

const MOST_DAYS = 60;

/** Asks the client to come at another time. */
export function ProposeForm({ bookingId, start, today, now, onDone }: ProposeFormProps) {
  const { tx } = useAgendaLang();
  // Closes itself once the proposal is sent.
  const [sent, setSent] = useState(0);
  const propose = useItemWrite<string>({
    write: async (wanted) => {
      const { proposed_start } = await api.pro.proposeSlot(bookingId, wanted);
      const isProposed = Date.parse(proposed_start ?? '') === Date.parse(wanted);
      if (!isProposed) throw new ApiError('INVALID_TRANSITION');
    },
    onDone: () => {
      setSent(sent + 1);
      onDone(tx.slotProposed);
    },
  });
  return (
    <SheetPart>
      <Disclosure key={sent} title={tx.proposeTitle}>
        <SlotChoice
          start={start}
          today={today}
          now={now}
          isSending={propose.isPending}
          onSend={propose.run}
        />
      </Disclosure>
    </SheetPart>
  );
}

interface SlotChoiceProps extends Pick<ProposeFormProps, 'start' | 'today' | 'now'> {
  isSending: boolean;
  onSend: (start: string) => void;
}

function SlotChoice({ start, today, now, isSending, onSend }: SlotChoiceProps) {
  const { tx, lang } = useAgendaLang();
  const { max_advance_days } = rulesFromSettings(useSettings().data);
  const startDay = zonedDay(start);
  const [day, setDay] = useState(startDay < today ? today : startDay);
  const [time, setTime] = useState(zonedHm(start));

  const days = useMemo(() => {
    const count = Math.min(MOST_DAYS, max_advance_days + 1);
    return Array.from({ length: count }, (_, n) => addDays(today, n));
  }, [today, max_advance_days]);
  const open = useMemo(
    () => new Set(QUARTERS.filter((quarter) => proposeOk(day, quarter, today, now))),
    [day, today, now],
  );
  const dayName = useCallback(
    (one: string) =>
      dateFormatter(languageTag(lang), {
        weekday: 'short',
        day: 'numeric',
        month: 'short',
        timeZone: 'UTC',
      }).format(Date.parse(`${one}T12:00:00Z`)),
    [lang],
  );
  const wanted = zonedToUtc(day, time);
  return (
    <>
      <T variant="small" color="textMuted">
        {tx.proposeHelp}
      </T>
      <SheetPart title={tx.date}>
        <ChipStrip
          label={tx.date}
          values={days}
          nameOf={dayName}
          chosen={day}
          onChange={setDay}
          chipWidth={136}
        />
      </SheetPart>
      <SheetPart title={tx.start}>
        <ChipStrip
          label={tx.start}
          values={QUARTERS}
          chosen={time}
          open={open}
          onChange={setTime}
        />
      </SheetPart>
      <Button
        icon="swap-horizontal-outline"
        title={tx.proposeSend}
        disabled={!open.has(time) || wanted === start}
        disabledReason={open.has(time) ? tx.proposeSame : tx.proposeWhy}
        loading={isSending}
        onPress={() => onSend(new Date(wanted).toISOString())}
      />
    </>
  );
}

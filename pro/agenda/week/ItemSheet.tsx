import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import type { AgendaBlock, ProBookingView } from '@/core/api/records';
import { zonedHm } from '@/core/domain/brandTime';
import { openBooking, Sheet, useProCatalog } from '@/pro/kit';
import { Button, Spoken } from '@/shell/ui';
import { useNow } from '@/shell/ui/useNow';

import { agendaQueries } from '../agendaQueries';
import { blockActions, bookingActions, type AgendaItem } from '../rules';
import { useAgendaLang } from '../useAgendaLang';
import { AbsenceButton } from './AbsenceButton';
import { AssignForm } from './AssignForm';
import { entryTimes } from './entryTimes';
import { BlockSummary, BookingSummary } from './ItemSummary';
import { PaymentForm } from './PaymentForm';
import { ProposeForm } from './ProposeForm';
import { RemoveButton } from './RemoveButton';
import { SheetPart } from './SheetPart';
import { span } from './span';
import { EntryTimes } from './useItemWrite';
import { useOwnServices } from './useOwnServices';

export interface ItemSheetProps {
  item: AgendaItem;
  today: string;
  onClose: () => void;
}

/** What an entry of the agenda is, and what can be done with it. */
export function ItemSheet({ item, today, onClose }: ItemSheetProps) {
  const { tx, lang } = useAgendaLang();
  const [note, setNote] = useState('');
  const times = span(zonedHm(item.start), zonedHm(item.end));
  const title = useTitle(item);
  return (
    <Sheet
      visible
      maxHeight="92%"
      caption={times}
      title={title}
      closeLabel={tx.cancel}
      onClose={onClose}
    >
      <EntryTimes value={entryTimes(item.start, item.end, lang)}>
        {item.booking ? (
          <BookingParts
            booking={item.booking}
            start={item.start}
            today={today}
            note={note}
            onDone={setNote}
            onClose={onClose}
          />
        ) : (
          <BlockParts
            block={item.block}
            start={item.start}
            times={times}
            note={note}
            onDone={setNote}
            onClose={onClose}
          />
        )}
      </EntryTimes>
    </Sheet>
  );
}

function useTitle({ booking, block }: AgendaItem): string {
  const { tx } = useAgendaLang();
  const { serviceName } = useProCatalog();
  const services = useOwnServices();
  if (booking) return serviceName(booking);
  if (block.kind === 'block') return tx.blocked;
  return services.find(({ id }) => id === block.service_id)?.name ?? tx.kindAppointment;
}

interface PartsProps {
  start: number;
  /** What the last action achieved. */
  note: string;
  onDone: (note: string) => void;
  onClose: () => void;
}

interface BookingPartsProps extends PartsProps {
  booking: ProBookingView;
  today: string;
}

function BookingParts({ booking, start, today, note, onDone, onClose }: BookingPartsProps) {
  const { tx } = useAgendaLang();
  const now = useNow();
  const { status, assign, propose } = bookingActions(booking, now);
  return (
    <>
      <SheetPart>
        <BookingSummary booking={booking} status={status} isMovable={propose} />
        <Spoken color="accent" text={note} />
      </SheetPart>
      <SheetPart>
        <Button
          icon="document-text-outline"
          title={tx.openRequest}
          onPress={() => {
            onClose();
            openBooking(booking.id);
          }}
        />
      </SheetPart>
      {assign && (
        <AssignForm itemId={booking.id} memberId={booking.team_member_id} onDone={onDone} />
      )}
      {propose && (
        <ProposeForm bookingId={booking.id} start={start} today={today} now={now} onDone={onDone} />
      )}
    </>
  );
}

interface BlockPartsProps extends PartsProps {
  block: AgendaBlock;
  times: string;
}

function BlockParts({ block, start, times, note, onDone, onClose }: BlockPartsProps) {
  const now = useNow();
  const sales = useQuery({
    ...agendaQueries.blockSales(block),
    enabled: block.kind === 'appointment',
  });
  const wasRead = sales.data !== undefined || sales.isError;
  const { paid, payable, canNoShow } = blockActions(
    block,
    start,
    now,
    wasRead ? { ok: sales.data !== undefined, list: sales.data ?? [] } : undefined,
  );
  return (
    <>
      <SheetPart>
        <BlockSummary block={block} paid={paid} />
        <Spoken color="accent" text={note} />
      </SheetPart>
      {payable && <PaymentForm block={block} onDone={onDone} />}
      {canNoShow && <AbsenceButton block={block} onDone={onDone} />}
      <AssignForm itemId={block.id} memberId={block.team_member_id} onDone={onDone} />
      <RemoveButton blockId={block.id} times={times} onRemoved={onClose} />
    </>
  );
}

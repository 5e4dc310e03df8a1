import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

import type { ProBookingView } from '@/core/api/records';
import { effectiveStatus } from '@/core/domain/bookingStatus';
import { Button, Card, StatusBadge, T } from '@/shell/ui';

import { openBooking } from '../actions/openBooking';
import { useProCatalog } from '../actions/useProCatalog';
import { useProLang } from '../actions/useProLang';

export interface ProBookingInlineProps {
  b: ProBookingView;
  /** To a path of the professionals' space. */
  go?: (href: string) => void;
  /** Of the list around it, so that a field that takes the focus can be brought into view. */
  scrollRef?: RefObject<ScrollView | null>;
}

/** A booking within a list. */
export function ProBookingInline({ b }: ProBookingInlineProps) {
  const { tx, when } = useProLang();
  const { serviceName } = useProCatalog();
  return (
    <Card>
      <StatusBadge status={effectiveStatus(b)} />
      <T variant="heading">{serviceName(b)}</T>
      <T variant="small">{when(b.scheduled_start)}</T>
      <Button variant="secondary" title={tx.seeDetail} onPress={() => openBooking(b.id)} />
    </Card>
  );
}

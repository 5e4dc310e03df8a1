import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

import type { ProBookingView } from '@/core/api/records';
import { Card } from '@/shell/ui';

import { Detail } from './Detail';

export interface ProBookingInlineProps {
  b: ProBookingView;
  /** To a path of the professionals' space. */
  go?: (href: string) => void;
  /** Of the list around it, so that a field that takes the focus can be brought into view. */
  scrollRef?: RefObject<ScrollView | null>;
}

/** A booking within a list, with everything that can be done about it. */
export const ProBookingInline = (props: ProBookingInlineProps) => (
  <Card>
    <Detail embedded {...props} />
  </Card>
);

import { Card } from '@/shell/ui';

import { Detail, type DetailProps } from './Detail';

export type ProBookingInlineProps = Omit<DetailProps, 'embedded'>;

/** A booking within a list, with everything that can be done about it. */
export const ProBookingInline = (props: ProBookingInlineProps) => (
  <Card>
    <Detail embedded {...props} />
  </Card>
);

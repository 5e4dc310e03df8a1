import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { T } from '@/shell/ui';

import { Bubble } from './Bubble';
import type { MessageProps } from './MessageRow';
import { Reportable } from './Reportable';

export const TextBubble = ({ message, own, meta }: MessageProps) => (
  <Reportable message={message}>
    <Bubble own={own} meta={meta}>
      <T color={own ? 'textOnButton' : 'text'}>{maskContacts(message.body)}</T>
    </Bubble>
  </Reportable>
);

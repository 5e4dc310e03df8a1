import type { OutgoingText } from './outbox';
import type { ThreadItem } from './threadItems';

export type ThreadRow =
  | { kind: 'message'; key: string; item: ThreadItem }
  | { kind: 'outgoing'; key: string; text: OutgoingText }
  | { kind: 'typing'; key: string };

/** What a chat shows, newest first. A text that is not sent yet stays where it was written. */
export function threadRows(
  items: readonly ThreadItem[],
  outgoing: readonly OutgoingText[],
  isPeerTyping: boolean,
): ThreadRow[] {
  const loaded = new Set(items.map(({ message }) => message.id));
  const writtenAfter = (id: string | null) =>
    outgoing
      .filter(({ after }) => (after !== null && loaded.has(after) ? after : null) === id)
      .map((text): ThreadRow => ({ kind: 'outgoing', key: `outgoing-${text.id}`, text }));

  const rows = writtenAfter(null);
  for (const item of items) {
    const { id } = item.message;
    rows.push({ kind: 'message', key: id, item }, ...writtenAfter(id));
  }
  if (isPeerTyping) rows.push({ kind: 'typing', key: 'typing' });
  return rows.reverse();
}

import { Notice } from '@/shell/ui';

/** Stands beside the button that saved: a client's file is longer than a screen. */
export function SavedNotice({ text }: { text: string | null }) {
  if (!text) return null;
  return <Notice tone="success" icon="checkmark-circle-outline" announce text={text} />;
}

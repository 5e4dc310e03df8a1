import { showDialog } from '@/platform/dialog';

export interface ConfirmButtons {
  ok: string;
  cancel: string;
}

/** True only for the destructive button. */
export const confirm = (
  title: string,
  message: string | undefined,
  { ok, cancel }: ConfirmButtons,
): Promise<boolean> =>
  showDialog({
    title,
    message,
    buttons: [
      { label: cancel, answer: false, kind: 'cancel' },
      { label: ok, answer: true, kind: 'destructive' },
    ],
  });

import type { DialogRequest, ShowDialog } from './types';

export interface OpenDialog {
  request: DialogRequest<unknown>;
  settle: (answer: unknown) => void;
}

let waiting: readonly OpenDialog[] = [];
const listeners = new Set<() => void>();

function update(next: readonly OpenDialog[]) {
  waiting = next;
  listeners.forEach((listener) => listener());
}

/** Dialogs that the page has to draw, oldest first: one is shown at a time. */
export const openDialogs = {
  current: () => waiting,
  subscribe: (listener: () => void) => {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

export const openDialog: ShowDialog = (request) =>
  new Promise((resolve) => {
    const dialog: OpenDialog = {
      request,
      settle: (answer) => {
        update(waiting.filter((other) => other !== dialog));
        // The answer is one of this request's own buttons.
        resolve(answer as Parameters<typeof resolve>[0]);
      },
    };
    update([...waiting, dialog]);
  });

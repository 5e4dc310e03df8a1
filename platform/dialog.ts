import { Alert } from 'react-native';

import { DOUBLE_TAP_MS } from '@/core/domain/doubleTap';

import { appState } from './appState';
import type { DialogRequest, ShowDialog } from './types';

/** The dialog that was asked for last, until one is answered. */
let newest: Promise<unknown> | undefined;

export const showDialog: ShowDialog = <Answer>(request: DialogRequest<Answer>) => {
  const { title, message, buttons } = request;
  const dismissing = buttons.find((button) => button.kind === 'cancel') ?? buttons.at(-1);
  const ask = (resolve: (answer: Answer) => void) => {
    newest = answered;
    const askedAt = performance.now();
    const take = (answer: Answer) => {
      // Faster than anyone reads: it was a second tap on what stood there before.
      if (performance.now() - askedAt < DOUBLE_TAP_MS) return ask(resolve);
      newest = undefined;
      resolve(answer);
    };
    Alert.alert(
      title,
      message,
      buttons.map(({ label, answer, kind }) => ({
        text: label,
        style: kind ?? 'default',
        onPress: () => take(answer),
      })),
      {
        cancelable: true,
        onDismiss: () => {
          // Android shows one dialog at a time: a newer one has taken the place of this one.
          if (newest && newest !== answered) void newest.then(() => ask(resolve));
          else if (dismissing) take(dismissing.answer);
        },
      },
    );
  };
  const answered = inFront().then(() => new Promise<Answer>(ask));
  return answered;
};

/** Android drops a dialog that is asked for behind another app, a picker or a question of its own. */
const inFront = () =>
  new Promise<void>((resolve) => {
    if (appState.current() !== 'background') return resolve();
    const stop = appState.subscribe((activity) => {
      if (activity !== 'active') return;
      stop();
      resolve();
    });
  });

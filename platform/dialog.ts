import { Alert } from 'react-native';

import { DOUBLE_TAP_MS } from '@/core/domain/doubleTap';

import type { ShowDialog } from './types';

let lastAsked = 0;

export const showDialog: ShowDialog = ({ title, message, buttons }) =>
  new Promise((resolve) => {
    const dismissed = buttons.find((button) => button.kind === 'cancel') ?? buttons.at(-1);
    const ask = () => {
      const asked = (lastAsked += 1);
      const askedAt = performance.now();
      const take = (answer: (typeof buttons)[number]['answer']) => {
        // Faster than anyone reads: it was a second tap on what stood there before. Android shows
        // one dialog at a time, and a newer one has dismissed this one.
        const isUnread = performance.now() - askedAt < DOUBLE_TAP_MS && asked === lastAsked;
        if (isUnread) ask();
        else resolve(answer);
      };
      Alert.alert(
        title,
        message,
        buttons.map(({ label, answer, kind }) => ({
          text: label,
          style: kind ?? 'default',
          onPress: () => take(answer),
        })),
        { cancelable: true, onDismiss: () => dismissed && take(dismissed.answer) },
      );
    };
    ask();
  });

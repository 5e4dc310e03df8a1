import { Alert } from 'react-native';

import type { ShowDialog } from './types';

export const showDialog: ShowDialog = ({ title, message, buttons }) =>
  new Promise((resolve) => {
    const dismissed = buttons.find((button) => button.kind === 'cancel') ?? buttons.at(-1);
    Alert.alert(
      title,
      message,
      buttons.map(({ label, answer, kind }) => ({
        text: label,
        style: kind ?? 'default',
        onPress: () => resolve(answer),
      })),
      { cancelable: true, onDismiss: () => dismissed && resolve(dismissed.answer) },
    );
  });

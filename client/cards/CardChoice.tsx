import { View } from 'react-native';

import { useI18n } from '@/core/i18n/I18nProvider';
import { Notice, T, TickRow } from '@/shell/ui';

import { offersOptInText } from './offersOptInText';

interface CardChoiceProps {
  label: string;
  help: string;
  isOn: boolean;
  choice: { isPending: boolean; isError: boolean };
  onPress: () => void;
}

/** Something to allow for one card. The tick changes once the server has it. */
export function CardChoice({ label, help, isOn, choice, onPress }: CardChoiceProps) {
  const { locale } = useI18n();
  return (
    <View>
      <TickRow label={label} ticked={isOn} busy={choice.isPending} onPress={onPress}>
        <T variant="bodyStrong">{label}</T>
      </TickRow>
      <T variant="small" color="textMuted">
        {help}
      </T>
      {choice.isError && <Notice tone="danger" text={offersOptInText(locale).error} />}
    </View>
  );
}

import { useEffect, useState } from 'react';

import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Card, T } from '@/shell/ui';

import {
  readDismissedAt,
  rememberDismissed,
  shouldProposeAccount,
  type PromptState,
} from './accountPromptRule';
import { accountPromptText } from './accountPromptText';

interface AccountPromptProps extends Pick<PromptState, 'anonymous' | 'visits' | 'rewardReady'> {
  onCreate: () => void;
}

/** Invites the holder of a phone's card to keep its stamps in an account. */
export function AccountPrompt({ onCreate, ...card }: AccountPromptProps) {
  const { locale } = useI18n();
  const text = accountPromptText(locale);
  const [now] = useState(Date.now);
  // Undefined until it is read.
  const [dismissedAt, setDismissedAt] = useState<number | null>();
  useEffect(() => {
    let isGone = false;
    void readDismissedAt().then((time) => {
      if (!isGone) setDismissedAt(time);
    });
    return () => {
      isGone = true;
    };
  }, []);

  if (dismissedAt === undefined || !shouldProposeAccount({ ...card, dismissedAt, now })) {
    return null;
  }
  return (
    <Card>
      <T variant="heading" role="heading">
        {text.title}
      </T>
      <T color="textMuted">{text.body}</T>
      <Button variant="strong" icon="person-add-outline" title={text.create} onPress={onCreate} />
      <Button
        variant="secondary"
        title={text.later}
        onPress={() => {
          void rememberDismissed();
          setDismissedAt(Date.now());
        }}
      />
    </Card>
  );
}

import { useMutation } from '@tanstack/react-query';
import { View } from 'react-native';

import { usePro } from '@/pro/kit';
import { Button, confirm, Spoken, useErrorMessage } from '@/shell/ui';

export interface RemoveButtonProps {
  label: string;
  question: string;
  /** Of what goes. */
  name: string;
  remove: () => Promise<void>;
  onRemoved: () => void;
  readAgain: () => Promise<unknown>;
  /** Defaults to the sentence for the error's code. */
  errorText?: (failure: unknown) => string;
}

/** Asks first; a failure is told below. */
export function RemoveButton(props: RemoveButtonProps) {
  const { label, question, name, remove, onRemoved, readAgain } = props;
  const { tx } = usePro();
  const errorMessage = useErrorMessage();
  const removal = useMutation({
    meta: { about: () => name, failureText: props.errorText },
    mutationFn: remove,
    onSuccess: onRemoved,
    // After a refusal too: what we show may be long gone.
    onSettled: readAgain,
  });
  const ask = async () => {
    const isAgreed = await confirm(question, name, { ok: label, cancel: tx.common.cancel });
    if (isAgreed) removal.mutate();
  };
  return (
    <View>
      <Button
        variant="danger"
        title={label}
        accessibilityLabel={`${label}, ${name}`}
        loading={removal.isPending}
        onPress={() => void ask()}
      />
      <Spoken
        color="danger"
        text={removal.isError && (props.errorText ?? errorMessage)(removal.error)}
      />
    </View>
  );
}

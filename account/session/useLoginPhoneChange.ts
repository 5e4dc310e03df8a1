import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';

import { phone as phoneRule } from '@/core/domain/fieldRules';

import { changeLoginPhone } from './credentials';

/**
 * The form that changes the number somebody signs in with; `onChanged` is awaited. Not in the index:
 * checking a form takes zod, which the app's start does without.
 */
export function useLoginPhoneChange(onChanged: (phone: string) => unknown) {
  const [phone, setPhone] = useState('');
  const [password, setPassword] = useState('');
  const [isInvalid, setIsInvalid] = useState(false);

  const change = useMutation({
    meta: { about: 'auth.phone' },
    mutationFn: (checked: string) => changeLoginPhone(checked, password),
    onSuccess: async (changed) => {
      setPhone('');
      setPassword('');
      await onChanged(changed);
    },
  });

  const submit = () => {
    change.reset();
    const checked = phoneRule.safeParse(phone);
    setIsInvalid(!checked.success);
    if (checked.success) change.mutate(checked.data);
  };

  return {
    phone,
    setPhone,
    password,
    setPassword,
    isInvalid,
    failure: change.error,
    /** The number that signs in since, before anything has been read again. */
    changedTo: change.data,
    isChanging: change.isPending,
    isComplete: phone.trim() !== '' && password !== '',
    submit,
  };
}

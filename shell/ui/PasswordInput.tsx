import { Input, type InputProps } from '@/shell/ui';

interface PasswordInputProps extends Pick<InputProps, 'label' | 'hint' | 'value' | 'onChangeText'> {
  /** The phone then offers to make one up instead of the stored one. */
  isNew?: boolean;
}

export const PasswordInput = ({ isNew = false, ...field }: PasswordInputProps) => (
  <Input
    {...field}
    secureTextEntry
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete={isNew ? 'new-password' : 'current-password'}
    textContentType={isNew ? 'newPassword' : 'password'}
  />
);

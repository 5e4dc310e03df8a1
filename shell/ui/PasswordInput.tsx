import { Input, type InputProps } from './Input';

export interface PasswordInputProps extends InputProps {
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

import { Linking } from 'react-native';

import { useSettings } from './useSettings';

/** The address that the platform's settings give; null while there is none. */
export function usePublicSupportEmail(): string | null {
  const email = useSettings().data?.support_email;
  return (typeof email === 'string' && email.trim()) || null;
}

/** Does nothing on a device without a mail app. */
export const writeTo = (email: string): void =>
  void Linking.openURL(`mailto:${email}`).catch(() => {});

import { Stack } from 'expo-router';

import { useLang } from '@/pro/kit';

import { clientsText } from '../clients/clientsText';
import { ClientDetailScreen } from './ClientDetailScreen';

/** The file as a screen above the professionals' space. */
export function ProClientScreen({ id }: { id: string }) {
  const { lang } = useLang();
  return (
    <>
      <Stack.Screen options={{ title: clientsText(lang).title }} />
      {/* Anew for each client: nothing typed for one may reach another's file. */}
      <ClientDetailScreen key={id} clientId={id} />
    </>
  );
}

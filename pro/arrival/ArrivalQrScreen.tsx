import { useQuery } from '@tanstack/react-query';
import { Stack } from 'expo-router';

import { api } from '@/core/api/backend';
import { salonQrQueries, usePro } from '@/pro/kit';

import { arrivalQrText } from './arrivalQrText';
import { PrintedCode } from './PrintedCode';

/** The code at the salon's door, with which clients say that they are there. */
export function ArrivalQrScreen() {
  const { locale } = usePro();
  const text = arrivalQrText(locale);
  const options = salonQrQueries.arrivalLink();
  return (
    <>
      <Stack.Screen options={{ title: text.title }} />
      <PrintedCode
        text={text}
        link={useQuery(options)}
        queryKey={options.queryKey}
        renew={() => api.salon.renewArrivalLink()}
      />
    </>
  );
}

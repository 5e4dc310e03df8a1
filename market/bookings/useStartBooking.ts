import { useRouter } from 'expo-router';

import type { NewBookingParams } from './NewBookingParams';

export function useStartBooking(): (params: NewBookingParams) => void {
  const router = useRouter();
  return ({ need, ...params }) =>
    router.push({ pathname: '/booking/new', params: { ...params, ...(need && { need }) } });
}

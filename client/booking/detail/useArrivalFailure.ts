import { useErrorMessage } from '@/shell/ui';

import { useBookingDetail } from './BookingDetailContext';

/** Its message is a sentence for the client. */
export class ArrivalRefused extends Error {}

/** How a step of the client's way to the salon is told to have failed, on the screen and without it. */
export function useArrivalFailure() {
  const { fail, setErrorText } = useBookingDetail();
  const errorMessage = useErrorMessage();
  return {
    failureText: (failure: unknown) =>
      failure instanceof ArrivalRefused ? failure.message : errorMessage(failure),
    tell: (failure: unknown) =>
      failure instanceof ArrivalRefused ? setErrorText(failure.message) : fail(failure),
  };
}

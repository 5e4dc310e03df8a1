import { Notice } from '@/shell/ui';

import { useBookingDetail } from '../detail/BookingDetailContext';

/** What came of the last change to the client's reward. */
export function LoyaltyNotice() {
  const { loyaltyNotice } = useBookingDetail();
  return loyaltyNotice && <Notice announce icon="gift-outline" text={loyaltyNotice} />;
}

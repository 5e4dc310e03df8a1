import { PriceOffers } from '../list/PriceOffers';
import { useBookingDetail } from './BookingDetailContext';

export function Offers() {
  const { booking, status } = useBookingDetail();
  return status === 'pending' && <PriceOffers booking={booking} />;
}

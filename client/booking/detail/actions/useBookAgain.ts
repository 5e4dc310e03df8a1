import { useQuery } from '@tanstack/react-query';
import { useRouter } from 'expo-router';

import { useBookingDetail } from '@/client/booking/detail/BookingDetailContext';
import { canRebookStatus } from '@/client/booking/detail/clientBookingActions';
import { professionalQueries } from '@/market/catalogue/professionalQueries';
import { useStartBooking } from '@/market/bookings/useStartBooking';

export interface BookAgain {
  /** False when the professional no longer offers the service: the client then chooses another. */
  isSameOffer: boolean;
  bookAgain: () => void;
}

export function useBookAgain(): BookAgain {
  const router = useRouter();
  const startBooking = useStartBooking();
  const { booking, status } = useBookingDetail();
  const { service_id: serviceId, location_mode, address_id: addressId } = booking;
  const { data: professional } = useQuery({
    ...professionalQueries.detail(booking.professional_id),
    enabled: canRebookStatus(status),
  });
  const offer = professional?.offers.find((row) => row.service_id === serviceId && row.is_active);

  const place = location_mode === 'salon' ? { mode: location_mode } : addressId && { addressId };
  return {
    isSameOffer: offer !== undefined,
    bookAgain: () =>
      offer
        ? startBooking({ offerId: offer.id, serviceId, ...place })
        : router.push({ pathname: '/service/[id]', params: { id: serviceId } }),
  };
}

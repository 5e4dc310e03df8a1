import { useBookingDetail } from '@/client/booking/detail/BookingDetailContext';

import { CancelPanel } from './CancelPanel';
import { ReportPanel } from './ReportPanel';
import { ReviewPanel } from './ReviewPanel';

export function OpenPanel() {
  const { panel } = useBookingDetail();
  switch (panel) {
    case 'cancel':
      return <CancelPanel />;
    case 'report':
      return <ReportPanel />;
    case 'review':
      return <ReviewPanel />;
    case null:
      return null;
  }
}

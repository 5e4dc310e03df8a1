import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ProTripRoute() {
  return <ScreenInProgress title="trip.title" />;
}

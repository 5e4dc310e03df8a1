import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function TrackArrivalRoute() {
  return <ScreenInProgress title="trip.title" />;
}

import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export { ErrorBoundary } from 'expo-router';

export default function ProBookingRoute() {
  return <ScreenInProgress name="ProBooking" />;
}

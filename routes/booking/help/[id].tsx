import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function BookingHelpRoute() {
  return <ScreenInProgress name="BookingHelp" />;
}

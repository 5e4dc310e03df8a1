import { menuText } from '@/account/menu/menuText';
import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function SalonRoute() {
  return <ScreenInProgress title={(locale) => menuText(locale).team} />;
}

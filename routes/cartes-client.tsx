import { menuText } from '@/account/menu/menuText';
import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function ClientCardsRoute() {
  return <ScreenInProgress title={(locale) => menuText(locale).cards} />;
}

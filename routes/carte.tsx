import { menuText } from '@/account/menu/menuText';
import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export { ErrorBoundary } from 'expo-router';

export default function CardLinkRoute() {
  return <ScreenInProgress title={(locale) => menuText(locale).cards} />;
}

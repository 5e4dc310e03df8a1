import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function CardLinkRoute() {
  return <ScreenInProgress name="CardLink" />;
}

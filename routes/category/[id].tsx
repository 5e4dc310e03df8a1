import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function CategoryScreenRoute() {
  return <ScreenInProgress name="CategoryScreen" />;
}

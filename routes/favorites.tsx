import { ScreenInProgress } from '@/shell/root/ScreenInProgress';

export default function FavoritesRoute() {
  return <ScreenInProgress name="Favorites" />;
}

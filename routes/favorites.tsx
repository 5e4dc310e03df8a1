import { FavoritesScreen } from '@/client/favorites/FavoritesScreen';

export default function FavoritesRoute() {
  return <FavoritesScreen />;
}

import { laterScreen } from '@/screens/laterScreen';

const FavoritesScreen = laterScreen('FavoritesScreen');

export default function FavoritesRoute() {
  return <FavoritesScreen />;
}

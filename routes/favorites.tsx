import { laterScreen } from '@/screens/laterScreen';

const FavoritesScreen = laterScreen('discovery', 'FavoritesScreen');

export default function FavoritesRoute() {
  return <FavoritesScreen />;
}

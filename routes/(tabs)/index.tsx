import { Home } from '@/client/explore/Home';

export default function HomeRoute() {
  return <Home />;
}

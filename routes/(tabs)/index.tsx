import { Home } from '@/client/discovery/explore/Home';

export default function HomeRoute() {
  return <Home />;
}

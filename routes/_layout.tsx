import { Stack } from 'expo-router/stack';

export default function RootLayout() {
  return <Stack />;
}

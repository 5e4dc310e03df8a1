import { router } from 'expo-router';

/** The professional's side of a booking's chat, above their space. */
export const openProChat = (id: string): void =>
  router.push({ pathname: '/pro-espace/chat/[id]', params: { id } });

import { router } from 'expo-router';

/** A client's file, above the space. */
export const openClient = (id: string): void =>
  router.push({ pathname: '/pro-espace/client/[id]', params: { id } });

import { router, useNavigation, type Href } from 'expo-router';

import type { CallContext } from '@/core/api/records';

import { callExit } from './callExit';

interface StackState {
  index: number;
  routes: { name: string }[];
}

/** Leaves the call screen towards the chat or the booking. */
export function useLeaveCall(bookingId: string) {
  const navigation = useNavigation<{ getState: () => StackState | undefined }>();

  return (role: CallContext['role'], target: 'chat' | 'booking'): void => {
    const { index = 0, routes = [] } = navigation.getState() ?? {};
    // A call that started the app has only the launch screen beneath it.
    const canGoBack = router.canGoBack() && routes[index - 1]?.name !== 'index';
    const exit = callExit(role, target, canGoBack, bookingId);
    if (exit.kind === 'back') router.back();
    else router.replace({ pathname: exit.href, params: exit.params } as Href);
  };
}

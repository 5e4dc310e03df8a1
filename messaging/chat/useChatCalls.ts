import { useQuery } from '@tanstack/react-query';
import { useRouter } from 'expo-router';
import { useState } from 'react';

import { isSupabaseConfigured } from '@/core/api/backend';

import { chatQueries } from './chatQueries';
import type { ChatRules } from './chatRules';

/** Calling the other person of a chat, once there is an appointment. */
export function useChatCalls(id: string, { canCall, isPending }: ChatRules) {
  const router = useRouter();
  const [hasTriedCall, setTriedCall] = useState(false);
  const { data: isReachable } = useQuery({
    ...chatQueries.callReachable(id),
    enabled: canCall && isSupabaseConfigured,
  });
  const isPeerUnreachable = isReachable === false;

  const call = (video: boolean) => {
    if (isPending || isPeerUnreachable) {
      setTriedCall(true);
    } else if (canCall) {
      router.push({
        pathname: '/call/[id]',
        params: { id, go: '1', ...(video && { video: '1' }) },
      });
    }
  };
  return { call, hasTriedCall, isPeerUnreachable };
}

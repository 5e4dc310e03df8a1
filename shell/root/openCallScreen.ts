import { router } from 'expo-router';

export interface CallRouteParams {
  id: string;
  call?: string;
  answer?: '1';
}

let hasNavigator = false;
let wanted: CallRouteParams | null = null;

/**
 * At once, since the caller is waiting; or as soon as there is a navigator, for a call that was
 * answered before. The launch screen beneath gives way later.
 */
export function openCallScreen(params: CallRouteParams): void {
  if (hasNavigator) router.push({ pathname: '/call/[id]', params: { ...params } });
  else wanted = params;
}

/** Called by the root once its stack is drawn. */
export function markNavigator(): void {
  hasNavigator = true;
  const params = wanted;
  wanted = null;
  if (params) openCallScreen(params);
}

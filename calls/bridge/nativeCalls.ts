import { callService } from '@/calls/service';
import { parseIncomingCallPush } from '@/core/domain/incomingCall';
import { appLinks } from '@/platform/appLinks';
import { defineBackgroundTask } from '@/platform/defineBackgroundTask';
import { deviceLanguage } from '@/platform/deviceLanguage';
import { kavoCalls } from '@/platform/kavoCalls';
import { phoneNotifications } from '@/platform/phoneNotifications';
import { systemCalls } from '@/platform/systemCalls';
import { openCallScreen } from '@/shell/root/openCallScreen';

import { markCallAnswered } from './callGuard';
import { createCallBridge, type NativeCallUiHandlers } from './createCallBridge';
import { noticeTexts } from './noticeTexts';

/** Known to the phones under this name: they start it for a push while the app is closed. */
const CALL_PUSH_TASK = 'KAVO_CALL_PUSH';

const bridge =
  kavoCalls && systemCalls
    ? createCallBridge({
        system: systemCalls,
        notice: kavoCalls,
        service: callService,
        texts: noticeTexts(deviceLanguage()),
        openCall: ({ params }) => openCallScreen(params),
        onAnswered: markCallAnswered,
      })
    : null;

/** Whether this phone can ring for a call while the app is closed. */
export const canRingWhenClosed = bridge !== null;

if (bridge) {
  defineBackgroundTask(CALL_PUSH_TASK, async (data) => {
    const push = parseIncomingCallPush(data);
    if (!push) return;
    await bridge.onPush(push).catch((reason: unknown) => console.warn('call_push', reason));
  });
}

let isStarted = false;

/** Lets calls ring in the phone's own call screen. Does nothing in a build without that part. */
export function initNativeCalls(): void {
  if (isStarted || !bridge) return;
  isStarted = true;
  void bridge.setUp();
  phoneNotifications
    .runTaskOnPush(CALL_PUSH_TASK)
    .catch((reason: unknown) => console.warn('call_task', reason));
  appLinks.listen((link) => void bridge.onUrl(link));
}

/** While it lasts the app must not restart. */
export const nativeCallInProgress = (): boolean => bridge?.inProgress() ?? false;
export const nativeCallAnswered = (): boolean => bridge?.answered() ?? false;

export async function beginNativeCallUi(
  callId: string,
  handlers: NativeCallUiHandlers,
  display: { name: string; video: boolean; outgoing: boolean },
): Promise<void> {
  await bridge?.beginUi(callId, handlers, display);
}
export const nativeCallUiConnected = (callId: string): void => bridge?.uiConnected(callId);
export const nativeCallUiMuted = (callId: string, muted: boolean): void =>
  bridge?.uiMuted(callId, muted);
export const answerNativeCall = (callId: string): void => bridge?.answer(callId);
export const declineNativeCall = (callId: string): void => bridge?.decline(callId);
/** For an answered call, once our call screen is left. */
export const leaveNativeCall = (callId: string): void => bridge?.leave(callId);
export const endNativeCallUi = (callId: string): void => bridge?.endUi(callId);

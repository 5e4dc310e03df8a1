/** Calls in the phone's own call screen, and what a call keeps the app from doing. */
export { reloadBlocked, useCallScreenOpen } from './callGuard';
export type { NativeCallUiHandlers } from './createCallBridge';
export {
  answerNativeCall,
  beginNativeCallUi,
  endNativeCallUi,
  canRingWhenClosed,
  declineNativeCall,
  initNativeCalls,
  leaveNativeCall,
  nativeCallAnswered,
  nativeCallInProgress,
  nativeCallUiConnected,
  nativeCallUiMuted,
} from './nativeCalls';

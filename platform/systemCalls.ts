import type * as Package from 'react-native-callkeep';

import { optionalModule } from './optionalModule';
import type { SystemCallEvent, SystemCalls } from './types';

const found = optionalModule(() => require('react-native-callkeep') as typeof Package);

export const systemCalls: SystemCalls | null = found && through(found);

/** Shown where a phone number would stand. */
const HANDLE = 'Kavo';

function through({ default: phone, CONSTANTS, AudioSessionMode }: typeof Package): SystemCalls {
  const reasons = CONSTANTS.END_CALL_REASONS;
  const reasonOf = {
    unanswered: reasons.UNANSWERED,
    answeredElsewhere: reasons.ANSWERED_ELSEWHERE,
    declinedElsewhere: reasons.DECLINED_ELSEWHERE,
    remoteEnded: reasons.REMOTE_ENDED,
    missed: reasons.MISSED,
  };

  let tell: ((event: SystemCallEvent) => void) | null = null;
  let untold: SystemCallEvent[] = [];
  const hear = (event: SystemCallEvent) => {
    if (tell) tell(event);
    else untold.push(event);
  };

  return {
    setUp: async (serviceName) => {
      // The package hands over what it kept as soon as it is set up, and forgets it.
      phone.addEventListener('didLoadWithEvents', (kept) =>
        kept.flatMap((event) => readKept(event) ?? []).forEach(hear),
      );
      await phone.setup({
        ios: {
          appName: HANDLE,
          supportsVideo: true,
          maximumCallGroups: '1',
          maximumCallsPerCallGroup: '1',
          includesCallsInRecents: false,
          audioSession: { mode: AudioSessionMode.voiceChat },
        },
        android: {
          selfManaged: true,
          alertTitle: '',
          alertDescription: '',
          cancelButton: '',
          okButton: '',
          additionalPermissions: [],
          foregroundService: {
            channelId: 'kavo_call_service',
            channelName: serviceName,
            notificationTitle: serviceName,
            // Made by the plugin of expo-notifications. Android ends an app whose notice has none.
            notificationIcon: 'notification_icon',
          },
        },
      });
      phone.setAvailable(true);
    },

    listen: (listener) => {
      tell = listener;
      const on = phone.addEventListener.bind(phone);
      on('answerCall', ({ callUUID: callId }) => listener({ kind: 'answer', callId }));
      on('endCall', ({ callUUID: callId }) => listener({ kind: 'end', callId }));
      on('didPerformSetMutedCallAction', ({ callUUID: callId, muted }) =>
        listener({ kind: 'mute', callId, muted }),
      );
      on('didDisplayIncomingCall', ({ callUUID: callId, payload }) =>
        listener({ kind: 'shown', callId, payload }),
      );
      on('showIncomingCallUi', ({ callUUID: callId }) =>
        listener({ kind: 'needsDisplay', callId }),
      );
      on('createIncomingConnectionFailed', ({ callUUID: callId }) =>
        listener({ kind: 'needsDisplay', callId }),
      );
      on('didResetProvider', () => listener({ kind: 'reset' }));
    },

    earlierEvents: async () => {
      const kept = await phone.getInitialEvents().catch(() => []);
      phone.clearInitialEvents();
      const events = [...untold, ...kept.flatMap((event) => readKept(event) ?? [])];
      untold = [];
      return events;
    },

    showIncoming: ({ id, name, video }) =>
      phone.displayIncomingCall(id, HANDLE, name, 'generic', video),
    startOutgoing: ({ id, name, video }) => phone.startCall(id, HANDLE, name, 'generic', video),
    reportConnecting: (id) => phone.reportConnectingOutgoingCallWithUUID(id),
    // Each is for one system alone: Android takes a call for ringing until it is made active.
    reportConnected: (id) => {
      phone.reportConnectedOutgoingCallWithUUID(id);
      phone.setCurrentCallActive(id);
    },
    answer: (id) => {
      phone.answerIncomingCall(id);
      phone.setCurrentCallActive(id);
    },
    setActive: (id) => phone.setCurrentCallActive(id),
    setMuted: (id, muted) => phone.setMutedCall(id, muted),
    end: (id, why) => phone.reportEndCallWithUUID(id, reasonOf[why]),
  };
}

/** Of the events kept from before our code ran, those that still matter. */
function readKept({ name, data }: Package.InitialEvents[number]): SystemCallEvent | null {
  const { callUUID: callId, payload } = (data ?? {}) as { callUUID?: string; payload?: unknown };
  if (!callId) return null;
  if (name === 'RNCallKeepPerformAnswerCallAction') return { kind: 'answer', callId };
  if (name === 'RNCallKeepPerformEndCallAction') return { kind: 'end', callId };
  if (name === 'RNCallKeepDidDisplayIncomingCall') return { kind: 'shown', callId, payload };
  return null;
}

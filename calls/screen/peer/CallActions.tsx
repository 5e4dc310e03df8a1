/*
 * Chooses the buttons for the phase a call is in and ties them to the call object. State and view
 * arrive as props and nothing is kept here: a press calls a method of `call`, or `leave`, and the
 * next state brings the next set of buttons. The phase checks run in order, so whatever passes
 * them all ends at the way back to the chat, joined after a finished call by calling again and the
 * booking.
 */
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';

import { Pill, Round, TextLink } from './CallButtons';
import { callColors } from './callColors';
import type { PeerCall } from './createPeerCall';
import type { PeerCallState } from './PeerCallState';
import type { CallView } from './useCallView';

interface CallActionsProps {
  state: PeerCallState;
  view: CallView;
  call: PeerCall;
  leave: (target: 'chat' | 'booking') => void;
}

/** The controls of each phase. */
export function CallActions({ state, view, call, leave }: CallActionsProps) {
  const { phase } = state;
  const { tx, isInCall, isDone } = view;
  // Drawing no buttons keeps anyone from placing a call before the phase is known.
  if (phase === 'loading') return null;
  if (phase === 'incoming') return <Answers state={state} view={view} call={call} />;
  if (isInCall) return <Controls state={state} view={view} call={call} />;

  if (phase === 'idle') {
    return (
      <View style={styles.column}>
        <Pill
          icon="call"
          label={tx.call}
          color={callColors.green}
          onPress={() => call.place(false)}
        />
        <Pill
          icon="videocam"
          label={tx.videoCall}
          color={callColors.disc}
          onPress={() => call.place(true)}
        />
      </View>
    );
  }

  // Made once, since the column below puts it in one of two places.
  const toChat = (
    <Pill
      icon="chatbubble"
      label={tx.backToChat}
      color={callColors.light}
      dark
      onPress={() => leave('chat')}
    />
  );
  if (!isDone) return toChat;
  // The likelier next step stands first: after 'ended' the chat is above the call button, after
  // 'missed' or 'busy' it is below. Calling again keeps the kind of the last call, so a video call
  // is placed as video, and the button is left out while the context is missing or forbids calls.
  const kind = state.outcome?.kind;
  return (
    <View style={styles.column}>
      {kind === 'ended' && toChat}
      {state.context?.can_call && (
        <Pill
          icon={state.isVideo ? 'videocam' : 'call'}
          label={kind === 'error' ? tx.retry : tx.again}
          color={callColors.accent}
          onPress={() => call.place(state.isVideo)}
        />
      )}
      {kind !== 'ended' && toChat}
      <TextLink icon="calendar-outline" label={tx.viewBooking} onPress={() => leave('booking')} />
    </View>
  );
}

type PartProps = Omit<CallActionsProps, 'leave'>;

/**
 * The big button answers the way the caller rang: for a video call it runs answer(true), and the
 * link beneath offers answer(false) as well. An audio call gets no link, as its button already
 * means answer(false).
 */
function Answers({ state, view: { tx }, call }: PartProps) {
  const { isVideo } = state;
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <Round
          big
          rotate
          icon="call"
          label={tx.decline}
          color={callColors.red}
          onPress={call.decline}
        />
        <Round
          big
          icon={isVideo ? 'videocam' : 'call'}
          label={tx.answer}
          color={callColors.green}
          onPress={() => call.answer(isVideo)}
        />
      </View>
      {isVideo && (
        <TextLink icon="call" label={tx.answerNoCamera} onPress={() => call.answer(false)} />
      )}
    </View>
  );
}

/**
 * `pressed` follows the state, not the wish to speak: a muted microphone is the pressed one, while
 * camera and speaker are pressed when on. The handlers are handed over bare, so these methods of
 * `call` must work without `this`.
 */
function Controls({ state, view: { tx }, call }: PartProps) {
  const { isMuted, isCameraOn, canSwitchSpeaker, isSpeakerOn } = state;
  return (
    <View style={styles.row}>
      <Round
        icon={isMuted ? 'mic-off' : 'mic'}
        label={isMuted ? tx.micMuted : tx.micLabel}
        pressed={isMuted}
        onPress={call.toggleMute}
      />
      <Round
        icon={isCameraOn ? 'videocam' : 'videocam-off'}
        label={tx.camera}
        pressed={isCameraOn}
        onPress={call.toggleCamera}
      />
      {isCameraOn && <Round icon="camera-reverse" label={tx.flip} onPress={call.flipCamera} />}
      {canSwitchSpeaker && (
        <Round
          icon={isSpeakerOn ? 'volume-high' : 'volume-medium'}
          label={isSpeakerOn ? tx.speakerOn : tx.speaker}
          pressed={isSpeakerOn}
          onPress={call.toggleSpeaker}
        />
      )}
      <Round rotate icon="call" label={tx.hangup} color={callColors.red} onPress={call.hangUp} />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: spacing.md },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    columnGap: spacing.xs,
    rowGap: spacing.md,
  },
});

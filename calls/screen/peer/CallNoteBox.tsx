/*
 * Shows a note during a call when the own camera was refused or the other one came on, and in the
 * second case offers to turn on the own camera.
 */
import { StyleSheet, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { T, useSayAloud } from '@/shell/ui';

import { Pill } from './CallButtons';
import { callColors } from './callColors';
import type { PeerCall } from './createPeerCall';
import type { PeerCallState } from './PeerCallState';
import type { CallView } from './useCallView';

interface CallNoteBoxProps {
  state: PeerCallState;
  view: CallView;
  call: PeerCall;
}

/** What has just changed with the cameras. */
export function CallNoteBox({ state, view, call }: CallNoteBoxProps) {
  const { tx, name, isInCall } = view;
  const { isCameraDenied, isInvitedToVideo } = state;
  // Both flags may be set at once; the refusal then wins, with its text and without the button.
  const isShown = isInCall && (isCameraDenied || isInvitedToVideo);
  const text = isCameraDenied ? tx.cameraDenied : `${name} ${tx.peerCameraOn}`;
  // Stands before the early return because hooks must run in the same order on each render. While
  // nothing is shown it gets false in place of the text.
  useSayAloud(isShown && text);
  if (!isShown) return null;
  return (
    <View role="alert" style={styles.box}>
      <T center style={styles.text}>
        {text}
      </T>
      {!isCameraDenied && (
        <Pill
          icon="videocam"
          label={tx.turnOnMine}
          color={callColors.accent}
          onPress={call.turnCameraOn}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: spacing.sm,
    padding: spacing.md,
    borderRadius: 20,
    backgroundColor: 'rgba(21, 16, 26, 0.8)',
  },
  text: { color: callColors.text },
});

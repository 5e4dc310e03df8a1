/*
 * Shows the other person and how the call stands, in one of two layouts. While a video is being
 * watched it is only a name and a status in the corner, so the picture stays free; otherwise a
 * round icon, the name, a line of detail and the status stand in the middle. All of it is worked
 * out from the state and view on each render.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { spacing } from '@/core/domain/theme';
import { Glyph, Spoken, T } from '@/shell/ui';

import { callColors } from './callColors';
import type { PeerCallState } from './PeerCallState';
import type { CallView } from './useCallView';

/**
 * Held against the window's height: at 700 the round picture is 88 wide, at 800 it is 156.
 */
const LOW_SCREEN = 740;

interface CallWhoProps {
  state: PeerCallState;
  view: CallView;
}

/** With whom, about what, and how the call stands. */
export function CallWho({ state, view }: CallWhoProps) {
  const { phase, outcome, isVideo, isCameraOn, isPeerCameraOn } = state;
  const { tx, name, service, sub, status, isDone, isWatching } = view;
  // On a small phone the words need the room.
  const size = useWindowDimensions().height < LOW_SCREEN ? 88 : 156;

  if (isWatching) {
    return (
      <View style={styles.corner}>
        <T variant="heading" numberOfLines={1} style={styles.text}>
          {name}
        </T>
        {status ? <T style={styles.text}>{status}</T> : null}
      </View>
    );
  }

  const isDimmed = phase === 'idle' || phase === 'notAllowed' || phase === 'signin';
  // Says that the other camera is off only where a picture could be expected: in a connected call
  // that is a video call or has the own camera on. A plain audio call shows no such chip.
  const lacksPicture = phase === 'active' && (isVideo || isCameraOn) && !isPeerCameraOn;
  // A person until the call is done, then a check mark for a call that was talked through, and a
  // phone for any other outcome.
  const icon = !isDone ? 'person' : outcome?.kind === 'ended' ? 'checkmark' : 'call-outline';
  return (
    <View style={styles.middle}>
      <View style={[styles.picture, { width: size, height: size }, isDone && styles.faded]}>
        <Glyph name={icon} size={size * 0.44} color={callColors.text} />
      </View>
      <T variant="title" role="heading" center numberOfLines={1} style={styles.text}>
        {name}
      </T>
      {(isDone ? service : sub) ? (
        <T center numberOfLines={isDone ? 1 : 2} style={styles.dimmed}>
          {isDone ? service : sub}
        </T>
      ) : null}
      <Spoken center text={status} style={isDimmed ? styles.dimmed : styles.text} />
      {lacksPicture && (
        <View style={styles.chip}>
          <Glyph name="videocam-off" size={16} color={callColors.text} />
          <T variant="small" style={styles.text}>
            {tx.peerCameraOff}
          </T>
        </View>
      )}
    </View>
  );
}

/**
 * The radius of 78 is half of the large picture and more than half of the small one, so both come
 * out round.
 */
const styles = StyleSheet.create({
  // Leaves the other corner to the own picture.
  corner: { flexGrow: 1, flexShrink: 1, paddingEnd: 124, gap: spacing.xs },
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.sm },
  picture: {
    borderRadius: 78,
    marginBottom: spacing.md,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: callColors.accent,
  },
  faded: { backgroundColor: callColors.faint },
  text: { color: callColors.text },
  dimmed: { color: callColors.dimmed },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    marginTop: spacing.sm,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.xs,
    borderRadius: 16,
    backgroundColor: callColors.disc,
  },
});

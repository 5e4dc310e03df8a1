/*
 * Runs the call screen from mount to unmount: it makes one call object, opens it, draws its state
 * and leaves it at the end. The call object owns the state; the screen subscribes to it, derives a
 * view from it and hands both to the parts, whose buttons call back into the same object. Effects
 * add what goes with a phase: the vibration, the buzz on connecting and the timed return to the
 * chat. The remote video lies beneath everything, the own picture above.
 */
import { Stack } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCallScreenOpen } from '@/calls/bridge';
import { callService } from '@/calls/service';
import { spacing } from '@/core/domain/theme';
import { appState } from '@/platform/appState';
import type { PeerMedia } from '@/platform/types';
import { stopVibration, vibrate } from '@/platform/vibration';
import { VideoView } from '@/platform/VideoView';
import { Glyph, Press, T } from '@/shell/ui';
import { useSideEdge } from '@/shell/ui/useSideEdge';

import { KeepScreenOn } from '../KeepScreenOn';
import { useLeaveCall } from '../useLeaveCall';
import { CallActions } from './CallActions';
import { callColors } from './callColors';
import { CallNoteBox } from './CallNoteBox';
import { CallSummary } from './CallSummary';
import { CallWho } from './CallWho';
import { createPeerCall, type AutomaticAction } from './createPeerCall';
import { phoneSide } from './phoneSide';
import { readIceServers } from './readIceServers';
import { useCallView } from './useCallView';

const RING_PATTERN = [0, 600, 900];
const BACK_TO_CHAT_MS = 6000;
/** A phone held sideways: who is called stands beside the buttons. */
const LOW_SCREEN = 500;

export interface NativeCallProps extends AutomaticAction {
  bookingId: string;
  media: PeerMedia;
}

/** A call drawn by the app itself, from device to device. */
export function NativeCall({ bookingId, media, start, answer }: NativeCallProps) {
  const insets = useSafeAreaInsets();
  const sideEdge = useSideEdge();
  // The initializer runs only on the first render, so re-rendering never makes a second call.
  // Props that change later do not reach it: another booking needs a new mount.
  const [call] = useState(() =>
    createPeerCall({ bookingId, service: callService, media, readIceServers, phone: phoneSide }),
  );
  // React compares what getState returns, so it must be the same object until something changes,
  // or rendering would not settle.
  const state = useSyncExternalStore(call.subscribe, call.getState);
  const view = useCallView(state);
  const leaveCall = useLeaveCall(bookingId);
  // The buttons and the timer share this way out. Until the context has loaded there is no role,
  // and 'customer' stands in.
  const leave = (target: 'chat' | 'booking') => {
    call.stay();
    leaveCall(state.context?.role ?? 'customer', target);
  };
  useCallScreenOpen();

  // Reads the current start and answer without making them dependencies, so a change of these
  // props does not open the call again.
  const open = useEffectEvent(() => call.open({ start, answer }));
  // Opens on mount and leaves on unmount. The mute is applied anew whenever the app becomes
  // active. The cleanup unsubscribes first, so that no applyMute reaches a call already left.
  useEffect(() => {
    open();
    const stop = appState.subscribe((activity) => {
      if (activity === 'active') call.applyMute();
    });
    return () => {
      stop();
      call.leave();
    };
  }, [call]);

  const isRinging = state.phase === 'incoming';
  // While a call runs or rings the way out is to hang up, answer or decline, so the close button
  // is hidden.
  const canClose = !view.isInCall && !isRinging;
  // The cleanup runs as soon as the phase is no longer 'incoming', and on unmount, so answering,
  // declining and a caller who gives up all end the vibration.
  useEffect(() => {
    if (!isRinging) return;
    vibrate(RING_PATTERN, true);
    return stopVibration;
  }, [isRinging]);
  // Depends on connectedAt alone, so one connection buzzes once; its return to null stays silent.
  useEffect(() => {
    if (state.connectedAt !== null) vibrate(20);
  }, [state.connectedAt]);

  // Lets the timer use the newest `leave`, with the role known when it fires, not when it was set.
  const returnToChat = useEffectEvent(() => leave('chat'));
  // Other changes of state do not restart the wait. If the flag falls within the 6 seconds, the
  // cleanup cancels the return.
  useEffect(() => {
    if (!state.returnsToChat) return;
    const timer = setTimeout(() => returnToChat(), BACK_TO_CHAT_MS);
    return () => clearTimeout(timer);
  }, [state.returnsToChat]);

  const { remoteVideo, localVideo, facing } = state;
  const { width, height } = useWindowDimensions();
  // Both tests are needed: 844 by 390 is sideways, but a narrow window of 390 by 450 is low and
  // still upright.
  const isSideways = height < LOW_SCREEN && width > height;
  const edges = {
    paddingTop: insets.top + spacing.sm,
    paddingBottom: insets.bottom + spacing.lg,
    paddingHorizontal: sideEdge + spacing.lg,
  };
  // Sideways, the other corner belongs to the buttons.
  const ownPlace = isSideways
    ? { top: insets.top + 120, start: edges.paddingHorizontal }
    : { top: insets.top + 64, end: edges.paddingHorizontal };
  // A touch anywhere calls `stay`, even one that hits no button. The swipe back is turned off, so
  // a stray gesture can't leave a running call.
  return (
    <View style={styles.screen} onTouchStart={call.stay} onPointerDown={call.stay}>
      <Stack.Screen options={{ headerShown: false, gestureEnabled: false }} />
      <StatusBar style="light" />
      {view.isInCall && <KeepScreenOn />}
      {view.isWatching && remoteVideo && (
        <View style={StyleSheet.absoluteFill}>
          <VideoView stream={remoteVideo} />
          <View style={styles.veil} />
        </View>
      )}
      <View style={[styles.content, isSideways && styles.wide, edges]}>
        <View style={styles.bar}>
          {canClose && (
            <Press
              role="button"
              aria-label={view.tx.minimize}
              onPress={() => leave('chat')}
              style={styles.side}
            >
              <Glyph name="chevron-down" size={28} color={callColors.text} />
            </Press>
          )}
          <T variant="bodyStrong" center numberOfLines={1} style={styles.title}>
            {view.title}
          </T>
          {canClose && <View style={styles.side} />}
        </View>
        {view.isFilming && localVideo && (
          <View style={[styles.own, ownPlace]}>
            <VideoView stream={localVideo} isMirrored={facing === 'user'} isAbove />
          </View>
        )}
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={[styles.parts, isSideways && styles.beside]}
        >
          <View style={isSideways ? styles.half : styles.who}>
            <CallWho state={state} view={view} />
          </View>
          <View style={[styles.controls, isSideways && styles.half]}>
            <CallNoteBox state={state} view={view} call={call} />
            <CallSummary state={state} view={view} />
            <CallActions state={state} view={view} call={call} leave={leave} />
          </View>
        </ScrollView>
      </View>
    </View>
  );
}

/**
 * The own picture comes before the scroll view in the tree, so without its zIndex the scroll view
 * would lie over it. An empty `side` box opposite the close button keeps the title centred.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: callColors.background },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: callColors.veil },
  content: {
    flex: 1,
    width: '100%',
    maxWidth: 560,
    alignSelf: 'center',
  },
  wide: { maxWidth: 960 },
  parts: { flexGrow: 1, gap: spacing.lg },
  beside: { flexDirection: 'row' },
  who: { flexGrow: 1 },
  controls: { justifyContent: 'flex-end', gap: spacing.lg },
  half: { flex: 1 },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  side: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, color: callColors.text },
  own: {
    position: 'absolute',
    width: 108,
    height: 160,
    borderRadius: 18,
    overflow: 'hidden',
    zIndex: 1,
  },
});

import {
  CALL_RING_SECONDS,
  incomingCallRoute,
  nativeEndAction,
  parseIncomingCallPush,
  ringSecondsLeft,
  type IncomingCallPush,
  type IncomingCallRoute,
} from '@/core/domain/incomingCall';
import type { CallEnd, KavoCalls, SystemCallEvent, SystemCalls } from '@/platform/types';
import type { CallService } from '@/calls/service';

import type { NoticeTexts } from './noticeTexts';

/** What a call screen of ours hears from the phone's. */
export interface NativeCallUiHandlers {
  onEnd: () => void;
  onFail: () => void;
  onMute: (muted: boolean) => void;
}

export interface CallBridgeParts {
  system: SystemCalls;
  notice: KavoCalls;
  /** Null without a hosted service: a call is then followed by its ring time alone. */
  service: Pick<CallService, 'status' | 'update' | 'watchStatus'> | null;
  texts: NoticeTexts;
  openCall: (route: IncomingCallRoute) => void;
  onAnswered: () => void;
}

interface TrackedCall {
  push: IncomingCallPush;
  answered: boolean;
  /** In the phone's call screen. */
  shown: boolean;
  stop: () => void;
}

/** The phone's call screen tells us of an end that we have reported to it. */
const ECHO_MS = 10_000;
const LOOK_EVERY_MS = 5000;

/**
 * Keeps three things in step that ring and end at their own times: the phone's call screen, our
 * full-screen notice, and the call on the service. Ids are compared in lower case.
 */
export function createCallBridge(parts: CallBridgeParts) {
  const { system, notice, service, texts, openCall, onAnswered } = parts;
  const tracked = new Map<string, TrackedCall>();
  const screens = new Map<string, NativeCallUiHandlers & { outgoing: boolean }>();
  const recentlyEnded = new Set<string>();
  /** The push that would make the phone ring for these may still be on its way. */
  const settledInApp = new Set<string>();
  let running: Promise<void> | null = null;

  const tell = (callId: string, action: 'decline' | 'hangup'): void => {
    service
      ?.update(callId, action)
      .catch((reason: unknown) => console.warn('update_call', action, messageOf(reason)));
  };

  /** Every caller shares the one set-up. */
  function setUp(): Promise<void> {
    running ??= (async () => {
      await system
        .setUp(texts.service)
        .catch((reason: unknown) => console.warn('call_setup', messageOf(reason)));
      system.listen(react);
      const earlier = await system.earlierEvents().catch(() => []);
      earlier.forEach(react);
      for (const id of await notice.consumePendingDeclines()) {
        if (!tracked.has(id.toLowerCase())) tell(id, 'decline');
      }
    })().catch((reason: unknown) => console.warn('call_setup', messageOf(reason)));
    return running;
  }

  function track(push: IncomingCallPush): TrackedCall {
    const known = tracked.get(push.callId);
    if (known) return known;
    const { callId } = push;
    const onStatus = (status: string | null) => followStatus(callId, status);

    const ringMs = Math.max(1, ringSecondsLeft(push.createdAt)) * 1000;
    const timer = setTimeout(() => {
      if (tracked.get(callId)?.answered === false) finish(callId, 'unanswered');
    }, ringMs);
    const stopWatching = service?.watchStatus(callId, onStatus);
    const look = () => void service?.status(callId).then(onStatus, () => {});
    look();
    // The news of its end may be lost on a broken line. Once answered, the call screen follows it.
    const looking = setInterval(() => {
      if (!call.answered) look();
    }, LOOK_EVERY_MS);

    const call: TrackedCall = {
      push,
      answered: false,
      shown: false,
      stop: () => {
        clearTimeout(timer);
        clearInterval(looking);
        stopWatching?.();
      },
    };
    tracked.set(callId, call);
    return call;
  }

  function followStatus(callId: string, status: string | null): void {
    const call = tracked.get(callId);
    if (!call || !status || status === 'ringing') return;
    const why = endOf(status, call.answered);
    if (why) finish(callId, why);
  }

  function drop(callId: string): TrackedCall | undefined {
    const call = tracked.get(callId);
    tracked.delete(callId);
    call?.stop();
    return call;
  }

  function reportEnd(callId: string, why: CallEnd): void {
    recentlyEnded.add(callId);
    setTimeout(() => recentlyEnded.delete(callId), ECHO_MS);
    system.end(callId, why);
  }

  function finish(callId: string, why: CallEnd): void {
    drop(callId);
    notice.cancelIncomingCall(callId);
    notice.releaseLockScreen();
    reportEnd(callId, why);
  }

  function showNotice({ push }: TrackedCall): void {
    notice.showIncomingCall({
      callId: push.callId,
      bookingId: push.bookingId,
      callerName: push.callerName,
      ringSeconds: String(ringSecondsLeft(push.createdAt) || CALL_RING_SECONDS),
      channelName: texts.channel,
      subtitle: push.video ? texts.videoSubtitle : texts.subtitle,
      answer: texts.answer,
      decline: texts.decline,
      scheme: 'kavo',
      video: push.video ? 'true' : 'false',
    });
  }

  /** False when it was answered already, or is none of ours. */
  function markAnswered(callId: string): TrackedCall | null {
    const call = tracked.get(callId);
    if (!call || call.answered) return null;
    call.answered = true;
    onAnswered();
    notice.cancelIncomingCall(callId);
    return call;
  }

  /** For an answer outside the phone's call screen. */
  function answerHere(callId: string): void {
    if (!markAnswered(callId)) return;
    system.answer(callId);
    system.setActive(callId);
  }

  function react(event: SystemCallEvent): void {
    if (event.kind === 'reset') {
      const handlers = [...screens.values()];
      screens.clear();
      handlers.forEach(({ onFail }) => onFail());
      return;
    }
    const callId = event.callId.toLowerCase();
    switch (event.kind) {
      case 'answer': {
        const call = markAnswered(callId);
        if (!call) return;
        system.setActive(callId);
        if (!screens.has(callId)) openCall(incomingCallRoute(call.push, true));
        return;
      }
      case 'end':
        return ended(callId);
      case 'mute':
        return screens.get(callId)?.onMute(event.muted);
      case 'shown': {
        const push = parseIncomingCallPush(event.payload);
        const isRinging = push?.callId === callId && ringSecondsLeft(push.createdAt) > 0;
        if (isRinging) track(push).shown = true;
        return;
      }
      case 'needsDisplay': {
        const call = tracked.get(callId);
        if (call) showNotice(call);
      }
    }
  }

  function ended(callId: string): void {
    if (recentlyEnded.delete(callId)) return;
    const screen = screens.get(callId);
    const call = drop(callId);
    if (screen) {
      screens.delete(callId);
      screen.onEnd();
      return;
    }
    notice.cancelIncomingCall(callId);
    notice.releaseLockScreen();
    tell(callId, nativeEndAction(call?.answered ?? false));
  }

  return {
    setUp,

    onPush: async (push: IncomingCallPush): Promise<void> => {
      const { callId } = push;
      const known = tracked.get(callId);
      if (push.kind === 'call_end') {
        if (!known) notice.cancelIncomingCall(callId);
        else if (!known.answered) finish(callId, 'missed');
        else {
          // Sent also to the phone that answered, so that the others fall silent.
          notice.cancelIncomingCall(callId);
          followStatus(callId, (await service?.status(callId).catch(() => null)) ?? null);
        }
        return;
      }
      if (known || settledInApp.has(callId) || ringSecondsLeft(push.createdAt) === 0) return;
      // At once: a second push may come, or the end of the call, while the set-up runs.
      const call = track(push);
      await setUp();
      if (tracked.get(callId) !== call || call.answered) return;
      if (!call.shown) {
        call.shown = true;
        system.showIncoming({ id: callId, name: push.callerName, video: push.video });
      }
      showNotice(call);
    },

    /** The answer button of our notice opens the app with a link. */
    onUrl: async (link: string): Promise<void> => {
      const callId = answeredCallOf(link);
      if (!callId) return;
      await setUp();
      // The link itself opens the call screen.
      answerHere(callId);
    },

    /** From the bar in the app: the phone stops ringing before the call page has loaded. */
    answer: (id: string): void => {
      const callId = id.toLowerCase();
      settledInApp.add(callId);
      answerHere(callId);
    },
    /** From there too: the phone falls silent though the service may hear of it late. */
    decline: (id: string): void => {
      const callId = id.toLowerCase();
      settledInApp.add(callId);
      if (tracked.get(callId)?.answered === false) finish(callId, 'declinedElsewhere');
    },

    inProgress: (): boolean => tracked.size > 0 || screens.size > 0,
    answered: (): boolean =>
      screens.size > 0 || [...tracked.values()].some(({ answered }) => answered),

    /** Puts a call of our own call screen into the phone's. */
    beginUi: async (
      id: string,
      handlers: NativeCallUiHandlers,
      { name, video, outgoing }: { name: string; video: boolean; outgoing: boolean },
    ): Promise<void> => {
      const callId = id.toLowerCase();
      await setUp();
      const isTracked = tracked.has(callId);
      screens.set(callId, { ...handlers, outgoing: !isTracked });
      if (!isTracked) {
        system.startOutgoing({ id: callId, name: name || 'Kavo', video });
        if (!outgoing) system.reportConnecting(callId);
      } else if (markAnswered(callId)) {
        system.answer(callId);
      }
    },
    uiConnected: (id: string): void => {
      const callId = id.toLowerCase();
      if (screens.get(callId)?.outgoing) system.reportConnected(callId);
    },
    uiMuted: (id: string, muted: boolean): void => {
      const callId = id.toLowerCase();
      if (screens.has(callId)) system.setMuted(callId, muted);
    },
    /** It is over here, though it may ring on, or be answered on another device. */
    leave: (id: string): void => {
      const callId = id.toLowerCase();
      if (tracked.get(callId)?.answered && !screens.has(callId)) finish(callId, 'remoteEnded');
    },
    endUi: (id: string): void => {
      const callId = id.toLowerCase();
      const wasShown = screens.delete(callId);
      if (drop(callId) ?? wasShown) reportEnd(callId, 'remoteEnded');
    },
  };
}

/** Null: the call goes on. */
function endOf(status: string, answered: boolean): CallEnd | null {
  if (status === 'active') return answered ? null : 'answeredElsewhere';
  if (status === 'declined') return 'declinedElsewhere';
  return answered ? 'remoteEnded' : 'missed';
}

/** The call that a link such as kavo://call/[booking]?call=[id]&answer=1 answers. */
function answeredCallOf(link: string): string | null {
  const [address = '', query = ''] = link.split('?');
  if (!/^([a-z][a-z0-9+.-]*:)?\/*call\//i.test(address)) return null;
  const parameters = new URLSearchParams(query);
  return parameters.get('answer') === '1' ? (parameters.get('call')?.toLowerCase() ?? null) : null;
}

const messageOf = (reason: unknown) => (reason instanceof Error ? reason.message : reason);

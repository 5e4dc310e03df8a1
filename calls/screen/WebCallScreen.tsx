import { Stack } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useCallScreenOpen } from '@/calls/bridge';
import { useI18n } from '@/core/i18n/I18nProvider';
import { mediaPermissions } from '@/platform/mediaPermissions';
import { onHardwareBack } from '@/platform/onHardwareBack';
import type { WebPageHandle } from '@/platform/types';
import { WebPage } from '@/platform/WebPage';
import { callBackConsumed } from '@/pro/shell';

import { callPageAddress, callToAnswer, isSiteUrl, type CallParams } from './callAddress';
import { CallProblem } from './CallProblem';
import { KeepScreenOn } from './KeepScreenOn';
import { readPageMessage } from './readPageMessage';
import { webCallSpeaker } from './speaker';
import { useCallPage } from './useCallPage';
import { useLeaveCall } from './useLeaveCall';

const DARK = '#15101A';

/** A call on the page of our web site, which carries it. */
export function WebCallScreen(params: CallParams) {
  const { t, locale } = useI18n();
  const page = useRef<WebPageHandle>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const { phase, followLoad } = useCallPage(params.id, callToAnswer(params));
  const leave = useLeaveCall(params.id);
  useCallScreenOpen();

  const view = hasFailed ? 'failed' : phase.kind === 'page' ? 'page' : 'loading';
  useEffect(() => onHardwareBack(() => callBackConsumed(view)), [view]);

  const hear = (text: string, address: string) => {
    const message = isSiteUrl(address) ? readPageMessage(text) : null;
    if (message?.type === 'camera') {
      void mediaPermissions
        .camera()
        .catch(() => false)
        .then((granted) =>
          page.current?.run(`window.__kavoCamera && window.__kavoCamera(${granted}); true;`),
        );
    } else if (message?.type === 'speaker') webCallSpeaker.set(message.on);
    else if (message) leave(message.role, message.type);
  };

  if (hasFailed) return <CallProblem kind="failed" onRetry={() => setHasFailed(false)} />;
  if (phase.kind === 'mic' || phase.kind === 'signin') return <CallProblem kind={phase.kind} />;
  return (
    <View style={styles.screen}>
      <Stack.Screen options={{ headerShown: false, gestureEnabled: false }} />
      <StatusBar style="light" />
      <KeepScreenOn />
      {phase.kind === 'loading' ? (
        // The kit's own would be dark on dark.
        <ActivityIndicator size="large" color="#FFFFFF" aria-label={t('common.loading')} />
      ) : (
        <WebPage
          ref={page}
          title={t('call.title')}
          source={{ uri: callPageAddress(params, locale) }}
          startScript={phase.script}
          mayLoad={({ address }) => isSiteUrl(address)}
          onMessage={hear}
          onLoadStart={() => {
            webCallSpeaker.set(false);
            followLoad('start');
          }}
          onFailure={(status) => {
            if (status !== null && status !== 404 && status < 500) return;
            followLoad('failure');
            setHasFailed(true);
          }}
          onLoadEnd={() => followLoad('end')}
          isFixed
          background={DARK}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: DARK },
});

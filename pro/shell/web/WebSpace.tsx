import { router } from 'expo-router';
import { useEffect, useRef } from 'react';
import { Linking } from 'react-native';

import { useI18n } from '@/core/i18n/I18nProvider';
import { WebPage } from '@/platform/WebPage';
import type { WebPageSource } from '@/platform/types';
import { liquidReady } from '@/shell/liquid';
import { useTheme } from '@/shell/theme';

import { pageRequest } from './pageAddresses';
import { useAnswerPage, type AnswerPageOptions } from './useAnswerPage';

export interface WebSpaceProps extends AnswerPageOptions {
  source: WebPageSource;
}

/** What a page may ask the app to open. */
const START_SCRIPT = `window.__kavoAppCaps = ["trip", "settings"]; true;`;
/** A page that has loaded still draws itself. */
const DRAWING_MS = 600;

export function WebSpace({ source, ...options }: WebSpaceProps) {
  const { update, view } = options.pages;
  const { t } = useI18n();
  const { colors } = useTheme();
  const answerPage = useAnswerPage(options);

  const drawing = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(drawing.current), []);

  const mayLoad = ({ address, isTopFrame }: { address: string; isTopFrame: boolean }) => {
    const request = pageRequest(address, isTopFrame);
    if (request.kind === 'call') {
      const { id, go } = request;
      router.push({ pathname: '/call/[id]', params: go ? { id, go: '1' } : { id } });
    }
    if (request.kind === 'outside') Linking.openURL(address).catch(() => {});
    return request.kind === 'load';
  };
  return (
    <WebPage
      ref={view}
      source={source}
      title={t('space.proTitle')}
      background={colors.background}
      userAgentSuffix="KavoApp KavoTabs"
      startScript={START_SCRIPT}
      mayLoad={mayLoad}
      onMessage={answerPage}
      speaksFirst
      onMove={(canGoBack) => update({ canGoBack })}
      onLoadEnd={() => {
        update({ isLoaded: true });
        clearTimeout(drawing.current);
        drawing.current = setTimeout(liquidReady, DRAWING_MS);
      }}
      onFailure={(status) => {
        // What the server says of one address is a page like any other.
        if (status !== null && status < 500) return;
        update({ hasFailed: true });
        liquidReady();
      }}
    />
  );
}

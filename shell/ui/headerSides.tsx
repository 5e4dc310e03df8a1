import type { NativeStackNavigationOptions } from 'expo-router';
import type { ReactNode } from 'react';

import { useI18n } from '@/core/i18n/I18nProvider';

import { HeaderBack, type HeaderBackProps } from './HeaderBack';

type HeaderSide = (props: Pick<HeaderBackProps, 'tintColor'>) => ReactNode;

export const headerBackButton: HeaderSide = ({ tintColor }) => <HeaderBack tintColor={tintColor} />;

export const emptySide: HeaderSide = () => null;

/** The platform's own right-to-left layout mirrors the header, so the app never does. */
const MIRRORS_HEADER = false;

export function useHeaderMirrored(): boolean {
  // Read so that the header is drawn again when the language changes.
  useI18n();
  return MIRRORS_HEADER;
}

export const headerSides = (
  mirrored: boolean,
  left?: HeaderSide,
  right?: HeaderSide,
): Pick<NativeStackNavigationOptions, 'headerLeft' | 'headerRight' | 'headerBackVisible'> =>
  mirrored
    ? { headerLeft: right ?? emptySide, headerRight: left ?? emptySide, headerBackVisible: false }
    : { headerLeft: left, headerRight: right };

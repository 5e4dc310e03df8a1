/**
 * Every screen of the professionals' space enters it here, on one line: its path, and the screen,
 * which is given `ProScreenProps`. One that takes something else says what. A path without a screen
 * shows a plain page with its name.
 *
 *   '/pro/caisse': CashScreen,
 *   '/pro/prestations': ({ go, query }) => <ServicesScreen go={go} toPlace={query.lieu === '1'} />,
 *
 * Import it the ordinary way: all of this loads when somebody enters the space, see `proCode.ts`.
 */
import type { ComponentType } from 'react';

import { RequestsScreen, TodayScreen } from '@/pro/agenda';
import type { ProScreenProps } from '@/pro/kit';

import { PlainPage } from './PlainPage';

type ProScreens = Readonly<Record<string, ComponentType<ProScreenProps>>>;

/** For an approved professional. */
export const PRO_NATIVE_SCREENS: ProScreens = {
  '/pro': ({ go, query }) => <TodayScreen go={go} toLink={query.lien === '1'} />,
  '/pro/inscription': ({ go }) => <TodayScreen go={go} />,
  '/pro/nouveau-mot-de-passe': ({ go }) => <TodayScreen go={go} />,
  '/pro/agenda': PlainPage,
  '/pro/demandes': ({ go, query }) => (
    <RequestsScreen key={query.vue ?? ''} go={go} initialView={query.vue} />
  ),
  '/pro/messages': PlainPage,
  '/pro/caisse': PlainPage,
  '/pro/revenus': PlainPage,
  '/pro/prestations': PlainPage,
  '/pro/profil': PlainPage,
  '/pro/equipe': PlainPage,
  '/pro/disponibilites': PlainPage,
  '/pro/clientes': PlainPage,
  '/pro/fidelisation': PlainPage,
  '/pro/design-carte': PlainPage,
  '/pro/journal': PlainPage,
  '/pro/avis': PlainPage,
  '/pro/statistiques': PlainPage,
  '/pro/assistant': PlainPage,
  '/pro/plus': PlainPage,
};

/** Before the approval. */
export const PRO_CANDIDATE_SCREENS: ProScreens = {
  '/pro': PlainPage,
  '/pro/inscription': PlainPage,
  '/pro/nouveau-mot-de-passe': PlainPage,
  '/pro/disponibilites': PlainPage,
  '/pro/profil': PlainPage,
};

/** The path as it is: without a query, a capital letter or a slash at the end. */
export function proNativeScreen(
  path: string,
  approved = true,
): ComponentType<ProScreenProps> | undefined {
  const screens = approved ? PRO_NATIVE_SCREENS : PRO_CANDIDATE_SCREENS;
  return Object.hasOwn(screens, path) ? screens[path] : undefined;
}

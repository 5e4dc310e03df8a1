/**
 * Every screen of the professionals' space enters it here, on one line. To add yours, give its path
 * the way to load it, from your subject's entrance:
 *
 *   screen('/pro/caisse', async () => (await import('@/pro/business')).CashScreen),
 *
 * The screen is given `ProScreenProps`. When it takes something else, say what; a `key` starts it
 * afresh for each value:
 *
 *   screen(
 *     '/pro/demandes',
 *     async () => (await import('@/pro/agenda/requests')).RequestsScreen,
 *     ({ go, query }) => ({ key: query.vue, go, initialView: query.vue ?? '' }),
 *   ),
 *
 * A path without a screen shows a plain page with its name.
 */
import { createElement, type ComponentType } from 'react';

import type { ProScreenProps } from '@/pro/kit';

import { lazyScreen, type LoadScreen } from './lazyScreen';
import { PageSkeleton } from './PageSkeleton';
import { PlainPage } from './PlainPage';

export interface NativeScreenEntry {
  path: string;
  Screen: ComponentType<ProScreenProps>;
}

/** For an approved professional. */
export const PRO_NATIVE_SCREENS: readonly NativeScreenEntry[] = [
  screen('/pro', loadToday, ({ go, query }) => ({ go, toLink: query.lien === '1' })),
  screen('/pro/inscription', loadToday, ({ go }) => ({ go })),
  screen('/pro/nouveau-mot-de-passe', loadToday, ({ go }) => ({ go })),
  screen('/pro/agenda'),
  screen(
    '/pro/demandes',
    async () => (await import('@/pro/agenda')).RequestsScreen,
    ({ go, query }) => ({ key: query.vue ?? '', go, initialView: query.vue }),
  ),
  screen('/pro/messages'),
  screen('/pro/caisse'),
  screen('/pro/revenus'),
  screen('/pro/prestations'),
  screen('/pro/profil'),
  screen('/pro/equipe'),
  screen('/pro/disponibilites'),
  screen('/pro/clientes'),
  screen('/pro/fidelisation'),
  screen('/pro/design-carte'),
  screen('/pro/journal'),
  screen('/pro/avis'),
  screen('/pro/statistiques'),
  screen('/pro/assistant'),
  screen('/pro/plus'),
];

/** Before the approval. */
export const PRO_CANDIDATE_SCREENS: readonly NativeScreenEntry[] = [
  screen('/pro'),
  screen('/pro/inscription'),
  screen('/pro/nouveau-mot-de-passe'),
  screen('/pro/disponibilites'),
  screen('/pro/profil'),
];

/** The path as it is: without a query, a capital letter or a slash at the end. */
export const proNativeScreen = (path: string, approved = true): NativeScreenEntry | undefined =>
  (approved ? PRO_NATIVE_SCREENS : PRO_CANDIDATE_SCREENS).find((entry) => entry.path === path);

async function loadToday() {
  return (await import('@/pro/agenda')).TodayScreen;
}

function screen(path: string, load?: LoadScreen<ProScreenProps>): NativeScreenEntry;
function screen<Props extends object>(
  path: string,
  load: LoadScreen<Props>,
  propsOf: (given: ProScreenProps) => Props & { key?: string },
): NativeScreenEntry;
function screen<Props extends object>(
  path: string,
  load?: LoadScreen<Props>,
  propsOf = (given: ProScreenProps) => given as object as Props,
): NativeScreenEntry {
  if (!load) return { path, Screen: PlainPage };
  const Loaded = lazyScreen(load, <PageSkeleton />);
  return { path, Screen: (given) => createElement(Loaded, propsOf(given)) };
}

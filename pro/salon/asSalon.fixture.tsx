import type { ReactElement } from 'react';

import { AuthContext } from '@/account/session';
import { api, rawApi, setDemoUser } from '@/core/api/backend';
import type { SalonApi } from '@/core/api/contract';
import { DEMO_IDS } from '@/core/demo/seed/demoAccounts';
import type { Locale } from '@/core/domain/types';
import { renderInApp } from '@/tests/support/renderInApp';

/** Draws a screen for the demo's salon. */
export async function renderAsSalon(
  screen: ReactElement,
  { isDemo = true, locale = 'fr' as Locale } = {},
) {
  setDemoUser(DEMO_IDS.salon);
  const session = { ready: true, profile: await api.me(), isDemo } as AuthContext;
  return renderInApp(<AuthContext value={session}>{screen}</AuthContext>, { locale });
}

/** Answers in place of the demo's salon, whose answers to much are fixed; to be spied on. */
export function standInSalon(answers: Partial<SalonApi>): SalonApi {
  const salon = { ...api.salon, ...answers };
  jest.replaceProperty(rawApi, 'salon', salon);
  return salon;
}

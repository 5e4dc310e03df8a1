/**
 * The app's one road to its data. `api` is the backend with catalogue texts in the reader's
 * language, `rawApi` the same without; the groups (`api.customer`…) are the same objects in both.
 *
 * Each read of `api.someOperation` gives a new function: don't put one in a hook's dependencies.
 */
import { createClient, type SupabaseClient } from '@supabase/supabase-js';
import { randomUUID } from 'expo-crypto';

import type { BackendApi } from '@/core/api/contract';
import { SupabaseApi } from '@/core/api/hosted/SupabaseApi';
import { sessionStorage } from '@/core/api/sessionStorage';
import { setDemoLocale } from '@/core/demo/demoLocale';
import { brand } from '@/core/domain/brand';
import { setUuidGenerator } from '@/core/domain/ids';
import { settings } from '@/core/domain/settings';
import type { Locale } from '@/core/domain/types';
import { localizeCategory, localizeService, localizeZone } from '@/core/i18n/localizedContent';
import { appState } from '@/platform/appState';

// A phone's script engine has no random source of its own. A browser has, and the native module's
// stand-in there fails on pages served without encryption.
if (!(globalThis.crypto as Crypto | undefined)?.getRandomValues) setUuidGenerator(randomUUID);

export const isSupabaseConfigured =
  /^https:\/\/./.test(settings.backendUrl) && settings.backendKey.length > 20;
export const isDemoAllowed = settings.isDemoAllowed;
/** The app then shows nothing but its service-unavailable page. */
export const isServiceUnavailable = !isSupabaseConfigured && !isDemoAllowed;

/** The hosted service itself, for what goes past the contract: sign-in, channels, trips, calls. */
export const supabase: SupabaseClient | null = isSupabaseConfigured ? connect() : null;

/** True from a recovery link's sign-in until the next sign-out. */
export let isPasswordRecoverySession = false;

let demoUserId: string | null = null;
let contentLocale: Locale = brand.defaultLocale;

/** For the account context alone: as whom the demo acts. */
export function setDemoUser(id: string | null): void {
  demoUserId = id;
}

/** The language of catalogue texts. */
export function setContentLocale(locale: Locale): void {
  contentLocale = locale;
  setDemoLocale(locale);
}

if (supabase) watch(supabase);

export const rawApi: BackendApi = supabase ? new SupabaseApi(supabase) : createDemo();

const localised: Partial<BackendApi> = {
  listZones: async () =>
    (await rawApi.listZones()).map((zone) => localizeZone(zone, contentLocale)),
  listCategories: async () =>
    (await rawApi.listCategories()).map((category) => localizeCategory(category, contentLocale)),
  listServices: async (...filter) =>
    (await rawApi.listServices(...filter)).map((service) =>
      localizeService(service, contentLocale),
    ),
  getService: async (id) => {
    const service = await rawApi.getService(id);
    return service && localizeService(service, contentLocale);
  },
  getProfessional: async (id) => {
    const found = await rawApi.getProfessional(id);
    return (
      found && {
        ...found,
        offers: found.offers.map((offer) => ({
          ...offer,
          service: localizeService(offer.service, contentLocale),
        })),
      }
    );
  },
};

export const api: BackendApi = new Proxy(rawApi, {
  get(target, name: keyof BackendApi) {
    const member = localised[name] ?? target[name];
    return typeof member === 'function' ? member.bind(target) : member;
  },
});

function connect(): SupabaseClient {
  return createClient(settings.backendUrl, settings.backendKey, {
    auth: {
      storage: sessionStorage,
      autoRefreshToken: true,
      persistSession: true,
      detectSessionInUrl: false,
    },
  });
}

function watch(client: SupabaseClient): void {
  client.auth.onAuthStateChange((event) => {
    if (event === 'PASSWORD_RECOVERY') isPasswordRecoverySession = true;
    if (event === 'SIGNED_OUT') isPasswordRecoverySession = false;
  });
  // In the background the system stops timers, and a refresh would be cut half way.
  const refreshWhileActive = (activity: string) =>
    void (activity === 'active' ? client.auth.startAutoRefresh() : client.auth.stopAutoRefresh());
  appState.subscribe(refreshWhileActive);
  if (appState.current() === 'active') refreshWhileActive('active');
}

function createDemo(): BackendApi {
  // Required here and not imported above: the bundle then runs the demo's modules only when the
  // app has no hosted backend.
  const { DemoApi } = require('@/core/demo/DemoApi') as typeof import('@/core/demo/DemoApi');
  const { DemoStore } = require('@/core/demo/DemoStore') as typeof import('@/core/demo/DemoStore');
  return new DemoApi(new DemoStore(), () => demoUserId);
}

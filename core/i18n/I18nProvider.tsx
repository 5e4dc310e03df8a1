import { useQueryClient } from '@tanstack/react-query';
import {
  createContext,
  use,
  useEffectEvent,
  useLayoutEffect,
  useEffect,
  useMemo,
  useRef,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react';

import type { Locale } from '@/core/domain/types';
import { layoutDirection } from '@/platform/layoutDirection';

import { hasDictionary, loadDictionary } from './dictionaries';
import { applyDirection } from './direction';
import { isRTL } from './locales';
import { savedLocale, saveLocale } from './savedLocale';
import { createTranslator, type Translator } from './translate';

export interface I18nContext {
  t: Translator;
  locale: Locale;
  rtl: boolean;
  /** Settles when the language shows; rejects, and leaves the old one, when a browser can't fetch it. */
  setLocale: (locale: Locale) => Promise<void>;
}

/** Given directly only by tests; the app has an `I18nProvider`. */
export const I18nContext = createContext<I18nContext | null>(null);

export interface I18nProviderProps {
  children: ReactNode;
  /**
   * Told the language at start and at each change, before the cached data is fetched again. Works
   * like an effect: what it returns is called before the next language and at the end.
   */
  onLocaleChange?: (locale: Locale) => void | (() => void);
}

/** Draws nothing until the user's language is known and its texts are here. */
export function I18nProvider({ children, onLocaleChange }: I18nProviderProps) {
  const [locale, setCurrentLocale] = useState<Locale>();

  useEffect(() => {
    let isMounted = true;
    void savedLocale().then((saved) => {
      if (isMounted) setCurrentLocale(hasDictionary(saved) ? saved : 'fr');
    });
    return () => {
      isMounted = false;
    };
  }, []);

  const [setLocale] = useState(() => localeSetter(setCurrentLocale));
  useLocaleReactions(locale, onLocaleChange);

  // A browser turns the layout without a reload, and then everything is to be drawn again.
  const runsRightToLeft = useSyncExternalStore(
    layoutDirection.subscribe,
    layoutDirection.isRightToLeft,
  );
  const t = useMemo(() => locale && createTranslator(locale), [locale]);
  const context = useMemo(
    () => locale && t && { t, locale, rtl: isRTL(locale), setLocale },
    // oxlint-disable-next-line react/exhaustive-deps -- a new object is what draws everything again
    [t, locale, setLocale, runsRightToLeft],
  );

  return context && <I18nContext value={context}>{children}</I18nContext>;
}

function localeSetter(show: (locale: Locale) => void): I18nContext['setLocale'] {
  let lastChoice: Locale | undefined;
  return async (next) => {
    lastChoice = next;
    await loadDictionary(next);
    // A choice that cannot be stored still holds until the app closes.
    await saveLocale(next).catch(() => {});
    // A slower, earlier choice must not win over a later one.
    if (lastChoice === next) show(next);
  };
}

/** Layout effects, so that they come before the new screens ask for their data. */
function useLocaleReactions(
  locale: Locale | undefined,
  onLocaleChange: I18nProviderProps['onLocaleChange'],
) {
  const queryClient = useQueryClient();
  const previousLocale = useRef<Locale>(undefined);
  const tellLocale = useEffectEvent((current: Locale) => onLocaleChange?.(current));

  useLayoutEffect(() => {
    if (locale) void applyDirection(locale);
  }, [locale]);

  useLayoutEffect(() => {
    if (!locale) return;
    const stop = tellLocale(locale);
    // Catalogue names and other data came in the previous language.
    if (previousLocale.current && previousLocale.current !== locale) {
      void queryClient.invalidateQueries();
    }
    previousLocale.current = locale;
    return stop;
  }, [locale, queryClient]);
}

export function useI18n(): I18nContext {
  const context = use(I18nContext);
  if (!context) throw new Error('useI18n doit être utilisé dans <I18nProvider>');
  return context;
}

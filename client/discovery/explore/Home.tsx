import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View, type TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAuth } from '@/account/session';
import { professionalQueries } from '@/market/catalogue/professionalQueries';
import { LocationFailure } from '@/market/place/LocationFailure';
import { useLocationMode } from '@/market/place/locationMode';
import { LocationModeSwitch } from '@/market/place/LocationModeSwitch';
import { placeQueries } from '@/market/place/placeQueries';
import { useShareLocation } from '@/market/place/useShareLocation';
import { useSettings } from '@/market/settings/useSettings';
import { spacing } from '@/core/domain/theme';
import { useI18n } from '@/core/i18n/I18nProvider';
import { AppFooter, Hero, Screen } from '@/shell/ui';
import { Prepared } from '@/shell/ui/Prepared';
import { usePullToRefresh } from '@/shell/ui/usePullToRefresh';

import { HomeDiscovery } from './HomeDiscovery';
import { HomeSearchField } from './HomeSearchField';
import { HomeTopBar } from './HomeTopBar';
import { SearchLift } from './SearchLift';
import { OnBack } from './OnBack';
import { OPENING_MS, useSearchFocus } from './searchMotion';
import { SearchRecede } from './SearchRecede';
import { SearchResults } from './SearchResults';
import { SearchVeil } from './SearchVeil';
import { SEARCH_MIN_LENGTH, serverSearchTerm, useSettledValue } from './settledSearch';
import { SuggestionPanel } from './SuggestionPanel';
import { useHomeCatalogue } from './useHomeCatalogue';
import { useHomeLinks } from './useHomeLinks';
import { useHomeListings } from './useHomeListings';
import { useSearchScroll } from './useSearchScroll';

export interface HomeProps {
  /** The screen that most people open from here. */
  professional?: (id: string) => ReactNode;
}

/** The first tab: what do you need? */
export function Home({ professional }: HomeProps) {
  const { t } = useI18n();
  const topOffset = useTopOffset();
  const supportEmail = useSupportEmail();
  const [mode, setMode] = useLocationMode();
  const catalogue = useHomeCatalogue(mode);
  const listings = useHomeListings(catalogue);
  const links = useHomeLinks(mode);
  const queryClient = useQueryClient();
  const [likely] = listings.pros.rows;

  const zones = useQuery(placeQueries.zones());
  const location = useShareLocation(zones.data, zones.refetch);

  const inputRef = useRef<TextInput>(null);
  const [typed, setTyped] = useState('');
  const [open, setOpen] = useState(false);
  const text = typed.trim();
  const term = serverSearchTerm(text, useSettledValue(text));
  const searching = open && text !== '';
  const showsResults = text.length >= SEARCH_MIN_LENGTH;

  const progress = useSearchFocus(open);
  const lowerDropped = useIsFullyOpen(open);
  const { scrollRef, measure, spacerHeight } = useSearchScroll(
    searching ? text : '',
    open,
    topOffset,
  );

  const close = () => {
    setOpen(false);
    inputRef.current?.blur();
    Keyboard.dismiss();
  };
  // Tab opens the search on its way through the page: it goes on from the field.
  const leaveSearch = () => {
    inputRef.current?.focus();
    setOpen(false);
  };
  const closeAnd =
    <Picked,>(openPicked: (picked: Picked) => void) =>
    (picked: Picked) => {
      close();
      openPicked(picked);
    };
  const clear = () => {
    setTyped('');
    close();
  };
  const pull = usePullToRefresh(() => {
    const { categories, popular, services } = catalogue;
    const shown = mode === 'home' ? listings.pros : listings.salons;
    return Promise.all([categories, popular, services, zones, shown].map((read) => read.refetch()));
  });

  return (
    <Screen {...pull} scrollRef={scrollRef} onViewportHeight={measure.viewport}>
      {open && <OnBack run={close} escape={leaveSearch} />}
      <View style={{ height: topOffset }} />
      <SearchVeil progress={progress} active={open} onClose={close} />
      <SearchRecede progress={progress} side="above" hidden={open}>
        <HomeTopBar location={{ busy: location.busy, onPress: () => void location.share() }} />
        <Hero eyebrow={t('v4.homeEyebrow')} title={t('v4.homeTitle')} />
      </SearchRecede>
      <SearchLift progress={progress} onLayout={measure.search}>
        <HomeSearchField
          inputRef={inputRef}
          open={open}
          onType={(text) => {
            setTyped(text);
            setOpen(true);
          }}
          onOpen={() => setOpen(true)}
          onClear={clear}
        />
      </SearchLift>
      {open && (
        <SuggestionPanel
          text={text}
          catalogue={catalogue}
          onCategory={closeAnd(links.openCategory)}
          onService={closeAnd(links.openService)}
        />
      )}
      {showsResults && <SearchResults text={text} term={term} catalogue={catalogue} />}
      <View onLayout={measure.marker} />
      {!searching && !lowerDropped && (
        <SearchRecede progress={progress} side="below" hidden={open}>
          <LocationModeSwitch value={mode} onChange={setMode} />
          {location.error && (
            <View style={styles.notice}>
              <LocationFailure failure={location.error} />
            </View>
          )}
          {!showsResults && (
            <HomeDiscovery catalogue={catalogue} listings={listings} links={links} />
          )}
        </SearchRecede>
      )}
      <View onLayout={measure.footer} style={styles.footer}>
        <AppFooter email={supportEmail} />
      </View>
      {likely && professional && (
        <Prepared read={() => queryClient.prefetchQuery(professionalQueries.detail(likely.id))}>
          {professional(likely.id)}
        </Prepared>
      )}
      {spacerHeight > 0 && <View style={{ height: spacerHeight }} />}
    </Screen>
  );
}

/** The demo's strip already keeps the page clear of the phone's edge. */
function useTopOffset(): number {
  const { top } = useSafeAreaInsets();
  const { isDemo } = useAuth();
  return isDemo ? spacing.sm : top;
}

function useSupportEmail(): string {
  const { data } = useSettings();
  const email = data?.support_email;
  return typeof email === 'string' ? email.trim() : '';
}

/** True once the page has stepped back: what lies under the veil can then go. */
function useIsFullyOpen(open: boolean): boolean {
  const [isFullyOpen, setFullyOpen] = useState(false);
  if (!open && isFullyOpen) setFullyOpen(false);
  useEffect(() => {
    if (!open) return;
    const timer = setTimeout(() => setFullyOpen(true), OPENING_MS);
    return () => clearTimeout(timer);
  }, [open]);
  return isFullyOpen && open;
}

const styles = StyleSheet.create({
  notice: { marginTop: spacing.lg },
  footer: { zIndex: 2, elevation: 2 },
});

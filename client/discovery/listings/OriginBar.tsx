import { useQuery } from '@tanstack/react-query';
import { use, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { placeQueries } from '@/market/place/placeQueries';
import { useShareLocation } from '@/market/place/useShareLocation';
import { useZone } from '@/market/place/ZoneContext';
import { textsFor } from '@/core/domain/featureTexts';
import { minTouchTarget, spacing } from '@/core/domain/theme';
import type { FeatureTexts, GeoPoint } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { Button, Card, Icon, Notice, Pressable, T } from '@/shell/ui';
import { PageView } from '@/shell/ui/PageView';
import { scrollToPart } from '@/shell/ui/scrollToPart';

import { OriginMap } from './OriginMap';

/** The button finds the client's zone as well, which the text above it leaves out. */
const zoneNote: FeatureTexts<string> = {
  fr: '«\u00a0Utiliser ma position\u00a0» règle aussi votre zone pour les services à domicile.',
  ar: 'زر «استخدم موقعي» يحدّد أيضًا منطقتك للخدمات المنزلية.',
  en: '“Use my location” also sets your area for services at home.',
  es: '«Usar mi ubicación» también fija su zona para los servicios a domicilio.',
};

/** Says from where salons are sorted by distance, and lets the client choose that point. */
export function OriginBar() {
  const { t, locale } = useI18n();
  const { origin, setOrigin } = useZone();
  const { data: zones, refetch } = useQuery(placeQueries.zones());
  const { share, busy, error } = useShareLocation(zones, refetch);
  const [isMapOpen, setMapOpen] = useState(false);
  const page = use(PageView);
  const bar = useRef<View>(null);

  const toggleMap = () => setMapOpen(!isMapOpen);
  const sortFrom = (point: GeoPoint) => {
    setOrigin(point);
    setMapOpen(false);
    // Without the map the page would stand below the nearest.
    scrollToPart(page?.current ?? null, bar.current);
  };

  const actions = (
    <View style={styles.actions}>
      <Button
        variant="secondary"
        icon="navigate-outline"
        title={t('places.useMyPosition')}
        loading={busy}
        onPress={() => void share()}
      />
      <Button
        variant="ghost"
        icon="map-outline"
        title={t(isMapOpen ? 'places.hideMap' : 'places.pickOnMap')}
        onPress={toggleMap}
      />
    </View>
  );

  return (
    <View ref={bar} collapsable={false} style={styles.bar}>
      {origin ? (
        <>
          <T variant="small" color="textMuted">
            {t('places.sortedByDistance', {
              place: t(origin.source === 'gps' ? 'places.myPosition' : 'places.pickedPoint'),
            })}
          </T>
          <Pressable
            role="button"
            aria-expanded={isMapOpen}
            hitSlop={8}
            onPress={toggleMap}
            style={({ pressed }) => [styles.change, pressed && styles.pressed]}
          >
            <Icon name="location-outline" size={16} color="accent" />
            <T variant="caption" color="accent">
              {t('places.change')}
            </T>
          </Pressable>
          {isMapOpen && actions}
        </>
      ) : (
        <Card>
          <View style={styles.title}>
            <Icon name="location-outline" size={18} color="accent" />
            <T variant="bodyStrong" style={styles.titleText}>
              {t('places.askTitle')}
            </T>
          </View>
          <T variant="small" color="textMuted">
            {t('places.askBody')}
          </T>
          <T variant="small" color="textMuted">
            {textsFor(zoneNote, locale)}
          </T>
          {actions}
        </Card>
      )}

      {error && (
        <Notice
          tone="neutral"
          icon="location-outline"
          announce
          text={t(error === 'denied' ? 'places.denied' : 'places.unavailable')}
        />
      )}

      {isMapOpen && (
        <OriginMap
          origin={origin}
          privacyText={t('places.askBody')}
          confirmLabel={t('places.searchHere')}
          onPick={sortFrom}
          onRemove={() => setOrigin(null)}
        />
      )}

      {!origin && (
        <T variant="caption" color="textMuted">
          {t('places.sortedByReviews')}
        </T>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: spacing.md },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  titleText: { flexShrink: 1 },
  actions: { gap: spacing.sm },
  change: {
    alignSelf: 'flex-start',
    minHeight: minTouchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  pressed: { opacity: 0.7 },
});

import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Polyline } from 'react-native-svg';

import type { TripFix } from '@/core/api/records';
import { spacing } from '@/core/domain/theme';
import type { FixFreshness } from '@/core/domain/trips';
import type { GeoPoint } from '@/core/domain/types';
import { useI18n } from '@/core/i18n/I18nProvider';
import { fitWindow } from '@/market/map/fitWindow';
import { MapCredit } from '@/market/map/MapCredit';
import { MapFrame, MAP_HEIGHT } from '@/market/map/MapFrame';
import { MapTiles } from '@/market/map/MapTiles';
import { metresPerPixel, worldPixel, type MapWindow } from '@/market/map/tiles';
import { useTheme } from '@/shell/theme';

import { MapPin } from './MapPin';
import { TrackLegend } from './TrackLegend';

export interface TrackMapProps {
  destination: GeoPoint;
  planned: readonly GeoPoint[];
  /** The latest comes last. */
  fixes: readonly TripFix[];
  freshness: FixFreshness;
}

/** The way to the client, whole and still: only the professional's pin moves on it. */
export function TrackMap({ destination, planned, fixes, freshness }: TrackMapProps) {
  const { t } = useI18n();
  const isLive = freshness === 'live';
  const latest = fixes.at(-1);
  return (
    <View style={styles.map}>
      <MapFrame>
        {(width) => {
          const view = fitWindow([destination, ...planned, ...fixes], {
            width,
            height: MAP_HEIGHT,
          });
          return (
            <>
              {width > 0 && (
                <>
                  <MapTiles view={view} />
                  <Lines view={view} planned={planned} fixes={fixes} isLive={isLive} />
                  {/* Keyed: when the map itself moves, the pins go with it at once. */}
                  <Fragment key={`${view.zoom}/${view.left}/${view.top}`}>
                    <MapPin icon="home" {...placeOn(view, destination)} />
                    {latest && (
                      <MapPin
                        icon="person"
                        tone={isLive ? 'live' : 'old'}
                        {...placeOn(view, latest)}
                      />
                    )}
                  </Fragment>
                  <View
                    accessible
                    role="img"
                    aria-label={t('trip.title')}
                    style={StyleSheet.absoluteFill}
                  />
                </>
              )}
              <MapCredit />
            </>
          );
        }}
      </MapFrame>
      <TrackLegend isLive={isLive} />
    </View>
  );
}

function placeOn(view: MapWindow, point: GeoPoint) {
  const { x, y } = worldPixel(point, view.zoom);
  return { x: x - view.left, y: y - view.top };
}

interface LinesProps extends Pick<TrackMapProps, 'planned' | 'fixes'> {
  view: MapWindow;
  isLive: boolean;
}

function Lines({ view, planned, fixes, isLive }: LinesProps) {
  const { colors } = useTheme();
  const color = isLive ? colors.accent : colors.textMuted;
  const latest = fixes.at(-1);
  const line = (points: readonly GeoPoint[]) =>
    points
      .map((point) => placeOn(view, point))
      .map(({ x, y }) => `${x.toFixed(1)},${y.toFixed(1)}`)
      .join(' ');
  return (
    <Svg width={view.width} height={view.height} style={styles.lines}>
      {planned.length > 1 && (
        <Polyline
          points={line(planned)}
          fill="none"
          stroke={colors.textMuted}
          strokeWidth={4}
          strokeDasharray="2 9"
          strokeLinecap="round"
        />
      )}
      {fixes.length > 1 && (
        <Polyline
          points={line(fixes)}
          fill="none"
          stroke={color}
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      )}
      {latest?.accuracy_m ? (
        <Circle {...circle(view, latest, latest.accuracy_m)} fill={color} fillOpacity={0.15} />
      ) : null}
    </Svg>
  );
}

/** Where the phone may be, never too small to see nor so large that it hides the map. */
function circle(view: MapWindow, point: GeoPoint, accuracyM: number) {
  const { x, y } = placeOn(view, point);
  const pixels = accuracyM / metresPerPixel(point.latitude, view.zoom);
  return { cx: x, cy: y, r: Math.min(40, Math.max(10, pixels)) };
}

const styles = StyleSheet.create({
  map: { gap: spacing.sm },
  lines: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
});

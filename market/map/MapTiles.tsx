import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { requestIdentity } from '@/platform/requestIdentity';

import { TILE_SIZE, tilesOf, type MapWindow } from './tiles';

interface MapTilesProps {
  view: MapWindow;
}

const showsTheSame = ({ view: one }: MapTilesProps, { view: other }: MapTilesProps): boolean =>
  one.zoom === other.zoom &&
  one.left === other.left &&
  one.top === other.top &&
  one.width === other.width &&
  one.height === other.height;

/**
 * The map's pictures, to fill a box that is laid out left to right. A tile that does not load
 * leaves the box's own colour.
 */
export const MapTiles = memo(function MapTiles({ view }: MapTilesProps) {
  return (
    <View style={styles.layer} aria-hidden>
      {tilesOf(view).map(({ key, address, left, top }) => (
        <Image
          key={key}
          source={{ uri: address, headers: requestIdentity }}
          style={[styles.tile, { left, top }]}
          accessible={false}
        />
      ))}
    </View>
  );
}, showsTheSame);

const styles = StyleSheet.create({
  // Without pointer events a browser does not take a drag of the map for one of its pictures.
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  tile: { position: 'absolute', width: TILE_SIZE, height: TILE_SIZE },
});

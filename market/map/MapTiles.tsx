import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { requestIdentity } from '@/platform/requestIdentity';

import { TILE_SIZE, tilesOf, type MapWindow } from './tiles';

/**
 * The map's pictures, to fill a box that is laid out left to right. A tile that does not load
 * leaves the box's own colour.
 */
export function MapTiles({ view }: { view: MapWindow }) {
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
}

const styles = StyleSheet.create({
  // Without pointer events a browser does not take a drag of the map for one of its pictures.
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  tile: { position: 'absolute', width: TILE_SIZE, height: TILE_SIZE },
});

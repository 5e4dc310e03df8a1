import { settings } from '@/core/domain/settings';
import type { GeoPoint } from '@/core/domain/types';

export const TILE_SIZE = 256;

/** A position on the flat map of the whole world, in pixels from its north-west corner. */
export interface WorldPixel {
  x: number;
  y: number;
}

const worldSize = (zoom: number): number => TILE_SIZE * 2 ** zoom;

/** Web Mercator, as tile servers draw it. */
export function worldPixel({ latitude, longitude }: GeoPoint, zoom: number): WorldPixel {
  const sine = Math.sin((latitude * Math.PI) / 180);
  return {
    x: ((longitude + 180) / 360) * worldSize(zoom),
    y: (0.5 - Math.log((1 + sine) / (1 - sine)) / (4 * Math.PI)) * worldSize(zoom),
  };
}

export function pointAt({ x, y }: WorldPixel, zoom: number): GeoPoint {
  const size = worldSize(zoom);
  return {
    latitude: (180 / Math.PI) * Math.atan(Math.sinh(Math.PI - (2 * Math.PI * y) / size)),
    longitude: (x / size) * 360 - 180,
  };
}

const EQUATOR_M = 40_075_017;

export const metresPerPixel = (latitude: number, zoom: number): number =>
  (EQUATOR_M * Math.cos((latitude * Math.PI) / 180)) / worldSize(zoom);

/** What a map shows: a part of the world at one zoom. */
export interface MapWindow {
  left: number;
  top: number;
  width: number;
  height: number;
  zoom: number;
}

export interface Tile {
  key: string;
  address: string;
  /** Inside the window. */
  left: number;
  top: number;
}

/** The tiles that cover the window; none before it has a width. */
export function tilesOf({ left, top, width, height, zoom }: MapWindow): Tile[] {
  if (width <= 0) return [];
  const count = 2 ** zoom;
  const tiles: Tile[] = [];
  for (let column = indexOf(left); column <= indexOf(left + width); column++) {
    for (let row = indexOf(top); row <= indexOf(top + height); row++) {
      if (row < 0 || row >= count) continue;
      tiles.push({
        key: `${zoom}/${column}/${row}`,
        address: tileAddress(zoom, ((column % count) + count) % count, row),
        left: column * TILE_SIZE - left,
        top: row * TILE_SIZE - top,
      });
    }
  }
  return tiles;
}

const indexOf = (pixel: number): number => Math.floor(pixel / TILE_SIZE);

const tileAddress = (zoom: number, column: number, row: number): string =>
  settings.mapTilesUrl
    .replace('{z}', String(zoom))
    .replace('{x}', String(column))
    .replace('{y}', String(row));

/*
 * Turns short positional rows into the catalogue's zones. `zone` spreads a row's values over the
 * fields of `CatalogZone`, and `zones` lists the results.
 */
import type { CatalogZone } from './types';

/**
 * Slug, name and Arabic name are three strings in a row, so a swap would still compile. The centre
 * is latitude first, then longitude.
 */
const zone = (
  sort_order: number,
  slug: string,
  name: string,
  arabicName: string,
  travel_fee_dh: number,
  [center_latitude, center_longitude]: readonly [number, number],
  radius_m: number,
): CatalogZone => ({
  slug,
  name,
  travel_fee_dh,
  sort_order,
  translations: { ar: { name: arabicName } },
  center_latitude,
  center_longitude,
  radius_m,
});

/**
 * The first argument is typed by hand and matches the row's position, so moving or inserting a row
 * means renumbering those after it.
 */
export const zones: readonly CatalogZone[] = [
  zone(0, 'gueliz', 'Guéliz', 'جليز', 0, [31.6365, -8.0125], 1800),
  zone(1, 'hivernage', 'Hivernage', 'الحي الشتوي (إيفرناج)', 0, [31.6235, -8.017], 1000),
  zone(2, 'medina', 'Médina', 'المدينة القديمة', 0, [31.6295, -7.989], 1800),
  zone(3, 'daoudiate', 'Daoudiate', 'الداوديات', 0, [31.655, -8], 1500),
  zone(4, 'massira', 'Massira', 'المسيرة', 0, [31.615, -8.07], 2500),
  zone(5, 'mhamid', "M'hamid", 'المحاميد', 0, [31.59, -8.045], 2500),
  zone(6, 'targa', 'Targa', 'تاركة', 20, [31.645, -8.06], 2000),
  zone(7, 'agdal', 'Agdal', 'أكدال', 20, [31.605, -7.985], 2000),
  zone(8, 'palmeraie', 'Palmeraie', 'النخيل', 40, [31.67, -7.97], 4000),
  zone(9, 'route-ourika', "Route de l'Ourika", 'طريق أوريكا', 40, [31.58, -7.96], 6000),
];

import { receivesInSalon } from '@/core/domain/professionalKind';
import { settings } from '@/core/domain/settings';
import type { PlaceType, ProfessionalKind, Service } from '@/core/domain/types';

/** Where a service is done; older records only say whether a salon may do it. */
export const placeOf = (record: {
  location_type?: PlaceType | null;
  salon_available?: boolean | null;
}): PlaceType => record.location_type ?? (record.salon_available ? 'pro_or_client' : 'client');

/** Whether the client chooses between the professional's place and another. */
export const placeHasChoice = (type: PlaceType): boolean =>
  type === 'pro_or_client' || type === 'pro_or_map';

/** Whether the service may take place at a meeting point on the map. */
export const placeIsMap = (type: PlaceType): boolean => type === 'map' || type === 'pro_or_map';

export interface PracticePlace {
  kind?: ProfessionalKind | null;
  salon_zone_id?: string | null;
  salon_latitude?: number | null;
  salon_longitude?: number | null;
  salon_address_line1?: string | null;
}

/** Whether clients can come to the professional. */
export function hasPracticePlace(professional: PracticePlace): boolean {
  if (receivesInSalon(professional.kind)) return true;
  const { salon_zone_id, salon_latitude, salon_longitude, salon_address_line1 } = professional;
  return (
    Boolean(salon_zone_id) &&
    typeof salon_latitude === 'number' &&
    typeof salon_longitude === 'number' &&
    (salon_address_line1 ?? '').trim().length >= 3
  );
}

/** Whether the professional offers a service for which they still have to say where they receive. */
export function needsPracticePlace(
  professional: PracticePlace,
  offers: readonly { service_id: string; is_active: boolean }[],
  services: readonly (Pick<Service, 'id'> & Parameters<typeof placeOf>[0])[],
): boolean {
  if (hasPracticePlace(professional)) return false;
  const offered = new Set(offers.filter((o) => o.is_active).map((o) => o.service_id));
  return services.some((service) => {
    const type = placeOf(service);
    return offered.has(service.id) && type !== 'client' && type !== 'map';
  });
}

/** Links that open directions to a point in an outside map app. */
export function directionsLinks(
  latitude: number,
  longitude: number,
): { google: string; waze: string } {
  const point = `${latitude.toFixed(6)},${longitude.toFixed(6)}`;
  return {
    google: `https://${settings.hosts.google}/maps/dir/?api=1&destination=${point}`,
    waze: `https://${settings.hosts.waze}/ul?ll=${point}&navigate=yes`,
  };
}

import type { Professional, ServiceOffer } from '@/core/api/records';
import { placeOf } from '@/core/domain/places';
import { receivesInSalon } from '@/core/domain/professionalKind';
import { RECURRENCE_CATEGORY_SLUGS } from '@/core/domain/series';
import type { Category, PlaceType, Service } from '@/core/domain/types';

export const activeServiceIds = (offers: readonly ServiceOffer[]): ReadonlySet<string> =>
  new Set(offers.filter((offer) => offer.is_active).map((offer) => offer.service_id));

/** Whether the price list has the service: not a professional's own, nor one that a salon cannot do. */
export const isListable = (
  service: Pick<Service, 'id' | 'owner_professional_id' | 'salon_available'>,
  kind: Professional['kind'],
  active: ReadonlySet<string>,
): boolean =>
  !service.owner_professional_id &&
  (kind !== 'salon' || Boolean(service.salon_available) || active.has(service.id));

export const allowsRecurrence = ({
  recurrence_allowed,
  slug,
}: Pick<Category, 'slug' | 'recurrence_allowed'>): boolean =>
  recurrence_allowed ?? RECURRENCE_CATEGORY_SLUGS.includes(slug);

export type PlaceStatus = 'ok' | 'missing';

const AT_THE_PRO: readonly PlaceType[] = ['pro', 'pro_or_map'];

/** Whether clients can come for the service; undefined where that is no question. */
export function placeStatus(
  service: Parameters<typeof placeOf>[0],
  category: Pick<Category, 'slug'>,
  { kind, salon_latitude }: Pick<Professional, 'kind' | 'salon_latitude'>,
): PlaceStatus | undefined {
  const place = placeOf(service);
  const isAsked =
    AT_THE_PRO.includes(place) || (place === 'pro_or_client' && category.slug === 'coaching');
  if (!isAsked) return undefined;
  return receivesInSalon(kind) || typeof salon_latitude === 'number' ? 'ok' : 'missing';
}

/** Whether the professional offers something that is not only done at the client's. */
export const offersPlace = (
  services: readonly (Pick<Service, 'id'> & Parameters<typeof placeOf>[0])[],
  active: ReadonlySet<string>,
): boolean =>
  services.some(
    (service) => active.has(service.id) && !['client', 'map'].includes(placeOf(service)),
  );

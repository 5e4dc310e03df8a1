import type { BrowsingApi } from '@/core/api/contract';
import type { OfferListing, Professional, ProListings, SalonListing } from '@/core/api/records';
import { summarizeOffers } from '@/core/api/summarizeOffers';
import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { hasPracticePlace } from '@/core/domain/places';
import type { DemoStore } from '../DemoStore';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { publicProfessional } from '../rules/publicProfessional';
import { newestFirst } from '../store/newestFirst';
import { clone } from '../store/rows';

const MAX_LISTED_SERVICES = 60;

/** The city of the salon, else of the first zone served. */
function proCity(store: DemoStore, professional: Professional): string | null {
  const salonZone = store.zones.find((zone) => zone.id === professional.salon_zone_id);
  if (salonZone) return salonZone.city;
  const served = new Set(
    store.proZones
      .filter((row) => row.professional_id === professional.id)
      .map((row) => row.zone_id),
  );
  const [first] = store.zones
    .filter((zone) => served.has(zone.id))
    .sort((a, b) => a.sort_order - b.sort_order || (a.slug < b.slug ? -1 : 1));
  return first?.city ?? null;
}

export function demoBrowsing({ store, hiddenForMe }: DemoFrame): BrowsingApi {
  const isListed = (professional: Professional): boolean =>
    professional.status === 'approved' &&
    professional.accepting_requests &&
    !hiddenForMe(professional.id);

  /** The professionals whom a search finds; reading them once serves many services. */
  function listedPros(zoneId?: string | null, city?: string | null): Map<string, Professional> {
    const serving =
      zoneId &&
      new Set(
        store.proZones.filter((row) => row.zone_id === zoneId).map((row) => row.professional_id),
      );
    return new Map(
      store.professionals
        .filter(
          (row) =>
            isListed(row) &&
            (!serving || serving.has(row.id)) &&
            (!city || proCity(store, row) === city),
        )
        .map((row) => [row.id, row]),
    );
  }

  function offersOf<Shown extends OfferListing['professional']>(
    serviceId: string,
    pros: ReadonlyMap<string, Professional>,
    show: (professional: Professional) => Shown,
  ): OfferListing<Shown>[] {
    return store.proServices
      .flatMap((offer) => {
        const professional = pros.get(offer.professional_id);
        if (offer.service_id !== serviceId || !offer.is_active || !professional) return [];
        return {
          professional_service_id: offer.id,
          price_cents: offer.price_cents,
          professional: show(professional),
        };
      })
      .sort((a, b) => a.price_cents - b.price_cents);
  }

  function salonsOf(serviceId: string, city?: string | null): SalonListing[] {
    const service = store.services.find((row) => row.id === serviceId);
    if (!service?.is_active || !service.salon_available) return [];
    return store.professionals
      .flatMap((pro): SalonListing[] => {
        const { salon_latitude: latitude, salon_longitude: longitude } = pro;
        if (!hasPracticePlace(pro) || !isListed(pro)) return [];
        if (typeof latitude !== 'number' || typeof longitude !== 'number') return [];
        const offer = store.proServices.find(
          (row) => row.professional_id === pro.id && row.service_id === serviceId && row.is_active,
        );
        const zone = store.zones.find((row) => row.id === pro.salon_zone_id);
        if (!offer || (city && zone?.city !== city)) return [];
        return [
          {
            professional_id: pro.id,
            display_name: pro.display_name,
            bio: pro.bio,
            avatar_path: pro.avatar_path,
            rating_avg: pro.rating_avg,
            rating_count: pro.rating_count,
            completed_count: pro.completed_count,
            address_line1: pro.salon_address_line1 ?? '',
            address_details: pro.salon_address_details ?? null,
            latitude,
            longitude,
            zone_id: zone?.id ?? null,
            zone_name: zone?.name ?? null,
            city: zone?.city ?? null,
            professional_service_id: offer.id,
            price_cents: offer.price_cents,
            min_lead_minutes: pro.min_lead_minutes ?? null,
          },
        ];
      })
      .sort((a, b) => b.rating_avg - a.rating_avg || b.completed_count - a.completed_count);
  }

  const getProfessional: BrowsingApi['getProfessional'] = async (id) => {
    const professional = store.professional(id);
    if (professional?.status !== 'approved') return null;
    const offers = hiddenForMe(id)
      ? []
      : store.proServices.flatMap((offer) => {
          const service = store.services.find((row) => row.id === offer.service_id);
          return offer.professional_id === id && offer.is_active && service
            ? { ...offer, service }
            : [];
        });
    return {
      professional: {
        ...publicProfessional(professional),
        bio: maskContacts(professional.bio),
      },
      offers: clone(offers),
      zone_ids: store.proZones
        .filter((row) => row.professional_id === id)
        .map((row) => row.zone_id),
    };
  };

  return {
    listOffers: async (serviceId, zoneId, options = {}) =>
      offersOf(serviceId, listedPros(zoneId, options.city), publicProfessional),

    listProListings: async <Mode extends keyof ProListings>(
      serviceIds: readonly string[],
      zoneId: string | null,
      mode: Mode,
      city?: string | null,
    ) => {
      const ids = [...new Set(serviceIds)];
      if (ids.length > MAX_LISTED_SERVICES) fail('VALIDATION');
      const pros = mode === 'salon' ? new Map<string, Professional>() : listedPros(zoneId, city);
      const listOf = (id: string) =>
        mode === 'salon' ? salonsOf(id, city) : offersOf(id, pros, listedFields);
      // The compiler does not follow that `mode` chose the kind of list.
      return Object.fromEntries(ids.map((id) => [id, listOf(id) as ProListings[Mode][]]));
    },

    listOfferSummaries: async (zoneId, city) => {
      const pros = listedPros(zoneId, city);
      return summarizeOffers(
        store.proServices.filter((offer) => offer.is_active && pros.has(offer.professional_id)),
      );
    },

    listSalons: async (serviceId, city) => salonsOf(serviceId, city),
    getProfessional,

    getProfessionalBySlug: async (slug) => {
      const found = store.professionals.find((row) => row.public_slug === slug);
      return slug && found ? getProfessional(found.id) : null;
    },

    listProGallery: async (professionalId) =>
      store.professional(professionalId)?.status === 'approved'
        ? clone(
            store.gallery
              .filter((row) => row.professional_id === professionalId && row.status === 'published')
              .sort((a, b) => a.position - b.position),
          )
        : [],

    listReviews: async (professionalId) =>
      clone(
        store.reviews
          .filter((row) => row.professional_id === professionalId && row.status !== 'hidden')
          .sort(newestFirst),
      ),
  };
}

const listedFields = (professional: Professional): OfferListing['professional'] => ({
  id: professional.id,
  display_name: professional.display_name,
  rating_avg: professional.rating_avg,
  rating_count: professional.rating_count,
  kind: professional.kind,
  avatar_path: professional.avatar_path,
});

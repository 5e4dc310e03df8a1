/*
 * Builds the people a demo store starts with: three plain accounts, and the professionals with the
 * rows that hang on them. buildProfessionals makes one set of empty lists and hands it to the add
 * functions, which push into it and return nothing. Generated ids come from demoId with a seed
 * string, so these strings must differ within a kind of row. Trades, prices and zones are drawn
 * from the catalogue and the business lists.
 */
import type {
  AccountRole,
  AvailabilityRow,
  Professional,
  ProfessionalDocument,
  ProfessionalPrivate,
  Profile,
  ServiceOffer,
} from '@/core/api/records';
import { demoId } from '@/core/domain/ids';
import type { Service } from '@/core/domain/types';
import { DEMO_IDS } from './demoAccounts';
import { iso } from '../store/rows';
import { HOME_BIO, homeBusinesses, SALON_BIO, salonBusinesses } from './businesses';
import type { SeedCatalogue } from './catalogue';

const PHONE = '+212600000000';

function profile(
  id: string,
  role: AccountRole,
  mailbox: string,
  firstName: string,
  lastName: string,
): Profile {
  return {
    id,
    role,
    status: 'active',
    // The domain ".invalid" can receive no mail.
    email: `${mailbox}@demo.kavo.invalid`,
    first_name: firstName,
    last_name: lastName,
    phone: PHONE,
    locale: 'fr',
    default_zone_id: null,
    email_verified_at: iso(),
    is_demo: true,
    created_at: iso(),
  };
}

export const buildProfiles = (): Profile[] => [
  profile(DEMO_IDS.customer, 'customer', 'cliente', 'Salma', 'Démo'),
  profile(DEMO_IDS.admin, 'admin', 'admin', 'Admin', 'Démo'),
  profile(DEMO_IDS.moderator, 'moderator', 'equipe', 'Nabil', 'Exemple'),
];

/**
 * One list per kind of row, filled together. A professional's id is also the id of its profile,
 * and the other rows point to it by professional_id.
 */
interface SeedProfessionals {
  professionals: Professional[];
  profiles: Profile[];
  privates: ProfessionalPrivate[];
  documents: ProfessionalDocument[];
  proZones: { professional_id: string; zone_id: string }[];
  proServices: ServiceOffer[];
  availability: AvailabilityRow[];
}

export function buildProfessionals(catalog: SeedCatalogue): SeedProfessionals {
  const rows: SeedProfessionals = {
    professionals: [],
    profiles: [],
    privates: [],
    documents: [],
    proZones: [],
    proServices: [],
    availability: [],
  };
  homeBusinesses.forEach((_, i) => addHomeProfessional(rows, catalog, i));
  addDraft(rows);
  salonBusinesses.forEach((_, i) => addSalon(rows, catalog, i));
  return rows;
}

/**
 * The given fields are spread last and so replace the defaults, which is how the draft gets null
 * for submitted_at. approved_at follows the status: set when approved, otherwise null.
 */
const professional = (
  fields: Pick<Professional, 'id' | 'display_name' | 'bio' | 'years_experience' | 'status'> &
    Partial<Professional>,
): Professional => ({
  avatar_path: null,
  premium_eligible: false,
  accepting_requests: true,
  public_slug: null,
  rating_avg: 0,
  rating_count: 0,
  completed_count: 0,
  status_reason: null,
  submitted_at: iso(),
  approved_at: fields.status === 'approved' ? iso() : null,
  is_demo: true,
  created_at: iso(),
  ...fields,
});

const privateFile = (id: string, name: string, address: string): ProfessionalPrivate => ({
  professional_id: id,
  legal_name: `${name} (fictif)`,
  phone: PHONE,
  national_id_number: 'DEMO-0000',
  business_address: address,
  tax_identifier: null,
});

/** The catalogue's services of some trades, in its order. */
function servicesOf({ categories, services }: SeedCatalogue, slugs: readonly string[]): Service[] {
  // Services refer to their category by id, so the slugs are translated first. A slug without a
  // category adds nothing.
  const ids = categories.filter(({ slug }) => slugs.includes(slug)).map(({ id }) => id);
  return services.filter((service) => ids.includes(service.category_id));
}

/** To the nearest 5 dirhams, halves up, within the service's bounds. */
function offerPrice(service: Service, factor: number): number {
  // Rounded first: 12500 × 1.1 is a hair above 13750 in floating point, others a hair below.
  const wanted = Math.round(Math.round(service.base_price_cents * factor) / 500) * 500;
  // For 12500 and a factor of 1.1, 13750 is 27.5 steps of 500 and becomes 14000. The bounds are
  // applied last and win over the rounding, so a maximum of 13900 would give 13900, which is no
  // multiple of 500.
  return Math.min(service.max_price_cents, Math.max(service.min_price_cents, wanted));
}

function addHomeProfessional(rows: SeedProfessionals, catalog: SeedCatalogue, i: number): void {
  const business = homeBusinesses[i];
  if (!business) return;
  const id = demoId(`pro:${i}`);
  const isApproved = business.status === 'approved';

  rows.profiles.push(profile(id, 'professional', `pro${i}`, business.name, '(fictif)'));
  rows.professionals.push(
    professional({
      id,
      display_name: business.name,
      bio: HOME_BIO,
      years_experience: business.years,
      status: business.status,
      premium_eligible: business.premium,
    }),
  );
  rows.privates.push(privateFile(id, business.name, 'Adresse fictive, Marrakech'));
  // The document's status follows the application's: approved with it, otherwise pending.
  rows.documents.push({
    id: demoId(`doc:${i}`),
    professional_id: id,
    doc_type: 'identity',
    storage_path: `${id}/piece-fictive.pdf`,
    file_name: 'piece-fictive.pdf',
    status: isApproved ? 'approved' : 'pending',
    review_note: null,
    created_at: iso(),
  });
  // Home professionals are given every zone of the catalogue; a salon gets no rows here and is
  // placed by its salon_zone_id.
  rows.proZones.push(...catalog.zones.map((zone) => ({ professional_id: id, zone_id: zone.id })));

  // Whether an offer may recur is decided by its category, so the ids are gathered once before the
  // loop.
  const repeats = catalog.categories.filter((c) => c.recurrence_allowed).map((c) => c.id);
  for (const service of servicesOf(catalog, business.categories)) {
    if (service.tier === 'premium' && !business.premium) continue;
    rows.proServices.push({
      id: demoId(`offer:${i}:${service.slug}`),
      professional_id: id,
      service_id: service.id,
      price_cents: offerPrice(service, business.priceFactor),
      is_active: true,
      rebook_after_days: null,
      recurrence_allowed: repeats.includes(service.category_id),
    });
  }
  addWeek(rows, id, `avail:${i}`, [0, 1, 2, 3, 4, 5, 6], '08:00', '19:00');
}

/** Someone who is still filling in the application. */
function addDraft(rows: SeedProfessionals): void {
  // The draft has a profile and a professional row but no papers, zones, offers or hours, so code
  // that reads those must cope with finding none.
  const id = DEMO_IDS.draft;
  rows.profiles.push(profile(id, 'professional', 'brouillon', 'Pro', '(fictif)'));
  rows.professionals.push(
    professional({
      id,
      display_name: 'Pro en inscription (fictif)',
      bio: '',
      years_experience: 0,
      status: 'draft',
      accepting_requests: false,
      submitted_at: null,
    }),
  );
}

function addSalon(rows: SeedProfessionals, catalog: SeedCatalogue, i: number): void {
  const business = salonBusinesses[i];
  if (!business) return;
  const id = demoId(`salon:${i}`);

  rows.profiles.push(profile(id, 'professional', `salon${i}`, business.name, '(fictif)'));
  // salon_zone_id is computed from a seed string and not looked up in the catalogue, so it points
  // to a zone only if that zone's id was made from the same string.
  rows.professionals.push(
    professional({
      id,
      display_name: business.name,
      bio: SALON_BIO,
      years_experience: 5,
      status: 'approved',
      kind: 'salon',
      salon_address_line1: business.address,
      salon_address_details: null,
      salon_latitude: business.latitude,
      salon_longitude: business.longitude,
      salon_zone_id: demoId(`zone:${business.zone}`),
    }),
  );
  rows.privates.push(privateFile(id, business.name, business.address));
  for (const service of servicesOf(catalog, business.categories)) {
    if (!service.salon_available) continue;
    // The salon prefix keeps these ids apart from the home offers, since both count from 0:
    // offer:0:x and offer:salon:0:x. The base price is taken as it is, without a factor or
    // rounding.
    rows.proServices.push({
      id: demoId(`offer:salon:${i}:${service.slug}`),
      professional_id: id,
      service_id: service.id,
      price_cents: service.base_price_cents,
      is_active: true,
      rebook_after_days: null,
    });
  }
  addWeek(rows, id, `avail:salon:${i}`, [1, 2, 3, 4, 5, 6], '09:00', '20:00');
}

function addWeek(
  rows: SeedProfessionals,
  professionalId: string,
  seed: string,
  weekdays: readonly number[],
  start: string,
  end: string,
): void {
  // One row per weekday, with the weekday in the id seed so that a professional's days do not
  // collide.
  for (const weekday of weekdays) {
    rows.availability.push({
      id: demoId(`${seed}:${weekday}`),
      professional_id: professionalId,
      weekday,
      start_time: start,
      end_time: end,
    });
  }
}

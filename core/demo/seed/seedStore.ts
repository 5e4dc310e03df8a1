/*
 * Builds the starting content of an empty demo store, all dated from one `now`. Whole tables are
 * replaced first: the catalogue, the professionals, the profiles and the configuration. Pictures,
 * an address, past activity and showcase reviews are then added to those tables, so they can look
 * up rows already in place. Slugs and client files come last, because their loops walk the
 * finished professionals and bookings.
 */
import { uuid } from '@/core/domain/ids';
import { slugify } from '@/core/domain/slugs';
import { DEMO_IDS } from './demoAccounts';
import { VITRINE_CAPTION } from './demoTexts';
import type { DemoTables } from '../store/DemoTables';
import { syncClient } from '../rules/clientBook';
import { ensureSlug } from '../rules/ensureSlug';
import { iso } from '../store/rows';
import { buildProfessionals, buildProfiles } from './accounts';
import { buildCatalog } from './catalogue';
import { buildCommissionRules, buildPromotions, buildSettings } from './configuration';
import { seedHistory } from './history';
import { BEFORE_AFTER_PICTURE, DEMO_GALLERY_PUBLISHED, DEMO_VITRINES } from './pictures';
import { seedShowcaseReviews } from './showcaseReviews';

/** Fills a new store with a marketplace that looks lived in at `now`. */
export function seedStore(store: DemoTables, now: Date): void {
  const catalog = buildCatalog();
  const { profiles, ...professionals } = buildProfessionals(catalog);
  // Copies by property name, so a key returned by the builders must match a table's name in
  // DemoTables. It replaces arrays, it does not append to them.
  Object.assign(store, catalog, professionals);
  store.profiles = [...buildProfiles(), ...profiles];
  store.promotions = buildPromotions();
  store.commissionRules = buildCommissionRules();
  store.settings = buildSettings();

  // Reads the professionals and changes their rows, so it has to follow the assignment above.
  seedPictures(store, now);
  seedAddress(store, now);
  seedHistory(store, now);
  seedShowcaseReviews(store, now);
  for (const professional of store.professionals) ensureSlug(store, professional);
  // Run before the history, this loop would find no bookings and create no client files.
  for (const booking of store.bookings) syncClient(store, booking);
}

function seedPictures(store: DemoTables, now: Date): void {
  const approved = store.professionals.filter(({ status }) => status === 'approved');
  const add = (
    professional_id: string,
    storage_path: string,
    caption: string,
    position: number,
    status: 'published' | 'pending' = 'published',
  ) =>
    store.gallery.push({
      id: uuid(),
      professional_id,
      storage_path,
      caption,
      position,
      status,
      reject_reason: null,
      created_at: iso(now),
    });

  for (const professional of approved) {
    // The picture is found by the slug of the display name, so renaming a professional without
    // renaming the key leaves them without one.
    const picture = DEMO_VITRINES[slugify(professional.display_name)];
    if (!picture) continue;
    professional.avatar_path = picture;
    add(professional.id, picture, VITRINE_CAPTION, 0);
  }

  const withGallery = approved.find(({ id }) => id !== DEMO_IDS.professional);
  if (!withGallery) return;
  add(withGallery.id, BEFORE_AFTER_PICTURE, 'Avant / après (démo)', 1, 'pending');
  // Positions 0 and 1 are taken by the showcase picture and the pending one, so the first
  // published photo gets 0 + 2 = 2.
  DEMO_GALLERY_PUBLISHED.forEach(({ jpeg, caption }, i) =>
    add(withGallery.id, jpeg, caption, i + 2),
  );
}

/** The history's bookings are at this address. */
function seedAddress(store: DemoTables, now: Date): void {
  const zone = store.zones[0];
  if (!zone) return;
  store.addresses.push({
    id: uuid(),
    user_id: DEMO_IDS.customer,
    label: 'Domicile',
    line1: '12 rue Fictive, résidence Démo',
    details: '2e étage',
    zone_id: zone.id,
    is_default: true,
    latitude: null,
    longitude: null,
    accuracy_m: null,
    located_at: null,
    created_at: iso(now),
  });
}

/*
 * Exercises the professional's half of the demo API, with each test opening a new store so that
 * changes do not carry over. Calls go through the API of one signed-in user, and refusals are
 * compared by error code. The store and the user's own row stay within reach: a test edits them
 * directly to set up a state that the API does not offer, such as an approved document, then reads
 * them to see what a call really changed.
 */
import type { GalleryPhoto, Professional } from '@/core/api/records';
import { DEMO_IDS } from '../seed/demoAccounts';
import { DemoApi } from '../DemoApi';
import { DemoStore } from '../DemoStore';

/**
 * The row in me is the store's own object, not a copy, so setting me.status changes what the next
 * call sees. Passing null opens the API signed out; store.professional then has no user to find,
 * and the cast hides that, so such a caller should use only pro.
 */
function open(userId: string | null = DEMO_IDS.professional) {
  const store = new DemoStore();
  const { pro } = new DemoApi(store, () => userId);
  const me = store.professional(userId) as Professional;
  return { store, pro, me };
}

/**
 * Turns both outcomes into a string, so one expectation covers success ('done') and refusal (the
 * error's code). An error without a code would give undefined and fail the comparison.
 */
const codeOf = (attempt: Promise<unknown>): Promise<string> =>
  attempt.then(
    () => 'done',
    (error: { code: string }) => error.code,
  );

/** Bytes that begin as a JPEG picture does. */
function jpeg(length: number): Uint8Array {
  const bytes = new Uint8Array(length);
  // The slice keeps jpeg(0) from throwing: set() raises a RangeError when the source is longer
  // than the array.
  bytes.set([0xff, 0xd8].slice(0, length));
  return bytes;
}

it('changes only what professionals may change in their profile', async () => {
  const { pro, me } = open();
  const slug = me.public_slug;
  const saved = await pro.updateProfile({
    display_name: 'Nouveau nom',
    premium_eligible: true,
    rating_avg: 5,
    status: 'suspended',
  });
  // The call does not reject fields outside the editable list, it drops them. The status stays
  // approved and the rating stays 4.75 although 'suspended' and 5 were sent.
  expect(saved).toMatchObject({ display_name: 'Nouveau nom', status: 'approved' });
  expect([saved.public_slug, saved.rating_avg]).toEqual([slug, 4.75]);

  // While the profile was approved, the new name left the public slug alone. Once it is pending, a
  // rename makes a new slug from the name.
  me.status = 'pending';
  expect((await pro.updateProfile({ display_name: 'Été & Fils' })).public_slug).toBe('ete-fils');
});

it('serves the zones around the work area', async () => {
  const { store, pro } = open();
  const zones = async () => (await pro.getDossier())?.zone_ids ?? [];
  const before = await zones();
  // Neither call moves the zones: a longitude sent alone does not start a new search, and a radius
  // of 0 counts as an incomplete work area.
  await pro.updateProfile({ base_longitude: -8.0105 });
  await pro.updateProfile({ base_latitude: 31.6346, travel_radius_km: 0 });
  expect(await zones()).toEqual(before);
  // The point is complete by now, so the radius alone is enough to search again. 1 must find fewer
  // zones than 30, and 30 must reach every zone of the store.
  await pro.updateProfile({ travel_radius_km: 1 });
  const near = await zones();
  await pro.updateProfile({ travel_radius_km: 30 });
  expect(near.length).toBeGreaterThan(0);
  expect(near.length).toBeLessThan((await zones()).length);
  expect(await zones()).toHaveLength(store.zones.length);
});

// The limit is inclusive: 524288 bytes pass and 524289 do not. An empty picture shares the code of
// one that is too large, and two bytes with another signature pass the size check but fail as a
// JPEG.
it.each([
  [jpeg(0), 'PHOTO_TOO_LARGE'],
  [jpeg(512 * 1024), 'done'],
  [jpeg(512 * 1024 + 1), 'PHOTO_TOO_LARGE'],
  [new Uint8Array([0x89, 0x50]), 'PHOTO_INVALID'],
])('an avatar of $length bytes: %s', async (bytes, expected) => {
  const { pro, me } = open();
  const before = me.avatar_path;
  expect(await codeOf(pro.setAvatar(bytes))).toBe(expected);
  // Reads as "the path is unchanged exactly when the call was refused".
  expect(me.avatar_path === before).toBe(expected !== 'done');
  // The picture is looked at before the account.
  const signedOut = open(null).pro.setAvatar(bytes);
  expect(await codeOf(signedOut)).toBe(expected === 'done' ? 'AUTH_REQUIRED' : expected);
});

describe('gallery', () => {
  it('holds 20 photos beside the rejected ones', async () => {
    const { store, pro } = open();
    // Starting from an empty gallery makes the count and the positions predictable: the loop fills
    // positions 1 to 20.
    store.gallery = [];
    for (let i = 0; i < 20; i++) await pro.addGalleryPhoto(jpeg(2), '');
    expect(await codeOf(pro.addGalleryPhoto(jpeg(2), ''))).toBe('GALLERY_FULL');
    // A rejected photo frees a place but keeps its position, so the next photo gets 21 and not 20.
    (store.gallery[19] as GalleryPhoto).status = 'rejected';
    // The leading space shows the order of steps: trimming comes before cutting. The other way
    // round, the space would use up one of the 80 characters and 79 would remain.
    expect((await pro.addGalleryPhoto(jpeg(2), ` ${'a'.repeat(100)}`)).caption).toHaveLength(80);
    expect((await pro.listMyGallery()).at(-1)).toMatchObject({
      position: 21,
      storage_path: 'data:image/jpeg;base64,/9g=',
    });
  });

  it('shows a new caption only once it has been read', async () => {
    const { store, pro } = open();
    const photo = await pro.addGalleryPhoto(jpeg(2), 'Salon');
    const row = store.gallery.find(({ id }) => id === photo.id) as GalleryPhoto;
    row.status = 'published';
    // The trailing space is trimmed before the comparison, so this counts as the same caption and
    // the photo stays published.
    expect((await pro.setGalleryCaption(photo.id, 'Salon ')).status).toBe('published');
    expect(await codeOf(pro.setGalleryCaption(photo.id, 'Tél 0612345678'))).toBe('CONTACT_BLOCKED');
    // The blocked caption was refused before the row was touched.
    expect(row.status).toBe('published');
    expect((await pro.setGalleryCaption(photo.id, 'Salons')).status).toBe('pending');
  });

  it('takes a new order only of all photos', async () => {
    const { store, pro } = open();
    store.gallery = [];
    const [a, b] = [
      await pro.addGalleryPhoto(jpeg(2), 'a'),
      await pro.addGalleryPhoto(jpeg(2), ''),
    ];
    // One list is too short; the other two have the right length but leave out b, once through a
    // duplicate and once through an id that is not in the gallery.
    for (const ids of [[a.id], [a.id, a.id], [a.id, 'foreign']]) {
      expect(await codeOf(pro.reorderGallery(ids))).toBe('VALIDATION');
    }
    await pro.reorderGallery([b.id, a.id]);
    expect((await pro.listMyGallery()).map(({ id }) => id)).toEqual([b.id, a.id]);
    await pro.removeGalleryPhoto(b.id);
    expect(await codeOf(pro.removeGalleryPhoto(b.id))).toBe('NOT_FOUND');
  });
});

it('keeps each price within the bounds of its service', async () => {
  const { store, pro, me } = open();
  const own = store.proServices.find((row) => row.professional_id === me.id);
  const service = store.services.find((row) => row.id === own?.service_id);
  if (!own || !service) throw new Error('The demo opens without offers');
  const save = (cents: number, active = true) => pro.saveService(service.id, cents, active);
  // One cent under the minimum is refused, while the maximum itself is accepted below.
  expect(await codeOf(save(service.min_price_cents - 1))).toBe('PRICE_OUT_OF_BOUNDS');
  expect(await codeOf(pro.saveService('unknown', 100, true))).toBe('SERVICE_NOT_AVAILABLE');
  // Saving a service that is already offered updates its row, so the id stays the same.
  expect(await save(service.max_price_cents)).toMatchObject({ id: own.id });

  // Both rows are edited in the store to make the offer premium for someone who is not eligible.
  service.tier = 'premium';
  me.premium_eligible = false;
  expect(await codeOf(save(service.min_price_cents))).toBe('PREMIUM_NOT_ELIGIBLE');
  // The refused save left the earlier price in place.
  expect(own.price_cents).toBe(service.max_price_cents);
  // Switching the offer off is still allowed without eligibility; the check concerns active
  // offers.
  expect(await save(service.min_price_cents, false)).toMatchObject({ is_active: false });
});

// The delay is null or a whole number of days from 7 to 365, both ends included.
it.each([
  [null, 'done'],
  [6, 'VALIDATION'],
  [7, 'done'],
  [7.5, 'VALIDATION'],
  [365, 'done'],
  [366, 'VALIDATION'],
])('reminds to book again after %s days: %s', async (days, expected) => {
  const { store, pro, me } = open();
  const own = store.proServices.find((row) => row.professional_id === me.id);
  expect(await codeOf(pro.setRebookDelay(own?.service_id ?? '', days))).toBe(expected);
  expect(await codeOf(pro.setRebookDelay('unknown', 30))).toBe('SERVICE_NOT_AVAILABLE');
});

it('repeats only housework and gardening', async () => {
  const { store, pro, me } = open();
  const allow = async (slug: string, allowed: boolean) => {
    const category = store.categories.find((row) => row.slug === slug);
    const service = store.services.find((row) => row.category_id === category?.id);
    if (!service) throw new Error(`No service in ${slug}`);
    // Saves an offer first, so that there is one to set recurrence on; it can stay inactive for
    // that.
    await pro.saveService(service.id, service.min_price_cents, false);
    const code = await codeOf(pro.setOfferRecurrence(service.id, allowed));
    return [code, store.proServices.findLast((row) => row.professional_id === me.id)];
  };
  expect(await allow('menage', true)).toMatchObject(['done', { recurrence_allowed: true }]);
  expect((await allow('plomberie', true))[0]).toBe('RECURRENCE_NOT_ALLOWED');
  // Turning recurrence off is accepted even in a category that may not turn it on.
  expect((await allow('plomberie', false))[0]).toBe('done');
});

it('takes an application once it is complete', async () => {
  const { store, pro, me } = open(DEMO_IDS.draft);
  // The detail lists what is missing in the order of the application's steps. display_name is
  // absent from it because the draft account already has a usable one.
  await expect(pro.submitApplication()).rejects.toMatchObject({
    code: 'APPLICATION_INCOMPLETE',
    detail: 'legal_name,phone,identity_document,services,zones',
  });
  await pro.updatePrivate({ legal_name: 'Amal Idrissi', phone: '+212600000000' });
  const [service] = store.services;
  if (!service) throw new Error('No services');
  await pro.saveService(service.id, service.min_price_cents, true);
  await pro.setZones([store.zones[0]?.id ?? '']);
  const file = { name: 'carte.pdf', size: 1000, type: 'application/pdf' };
  const card = await pro.uploadDocument('identity', file);
  // The identity document is still pending here, which is enough to submit.
  expect(await pro.submitApplication()).toMatchObject({ status: 'pending' });
  expect(me.public_slug).toBeTruthy();
  expect(store.notifications[0]?.user_id).toBe(DEMO_IDS.admin);
  // The first submission moved the status to pending, and only drafts and rejected applications
  // can be sent.
  expect(await codeOf(pro.submitApplication())).toBe('APPLICATION_ALREADY_SUBMITTED');

  const document = store.documents.find((row) => row.id === card.id);
  if (document) document.status = 'approved';
  expect(await codeOf(pro.deleteDocument(card.id))).toBe('DOCUMENT_LOCKED');
  // Deleting an unknown document succeeds quietly and must leave the approved one in the store.
  expect(await codeOf(pro.deleteDocument('unknown'))).toBe('done');
  expect(store.documents).toContain(document);
});

it('takes a salon’s application with its place, and asks it for no area to travel in', async () => {
  const { store, pro } = open(DEMO_IDS.draft);
  // The draft still lacks other pieces, so both submissions are refused and only the detail tells
  // them apart.
  await pro.updateProfile({ kind: 'salon', salon_zone_id: null });
  const missing = () =>
    pro.submitApplication().then(
      () => '',
      ({ detail }: { detail: string }) => detail,
    );
  expect(await missing()).toContain('zones');
  await pro.updateProfile({ salon_zone_id: store.zones[0]?.id });
  expect(await missing()).not.toContain('zones');
});

it('replaces the whole week, and keeps each day off once', async () => {
  const { pro } = open();
  await pro.setAvailability([{ weekday: 1, start_time: '09:00', end_time: '12:00' }]);
  await pro.addException('2026-05-04');
  await pro.addException('2026-05-04');
  // Arrays must match in length here, so this also proves that the earlier windows are gone and
  // that the day added twice is stored once.
  expect(await pro.getDossier()).toMatchObject({
    availability: [{ weekday: 1, start_time: '09:00' }],
    exceptions: ['2026-05-04'],
  });
  await pro.removeException('2026-05-04');
  expect((await pro.getDossier())?.exceptions).toEqual([]);
  // A customer gets null rather than an error, because reading the dossier does not demand the
  // professional role.
  expect(await open(DEMO_IDS.customer).pro.getDossier()).toBeNull();
});

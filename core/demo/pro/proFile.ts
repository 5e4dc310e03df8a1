/*
 * Implements a professional's own file in the demo: profile, private details, documents, zones,
 * working hours and the application that sends it all for approval. Each call finds the signed-in
 * account through the frame, then changes the store's rows in place or replaces a list with a
 * filtered one. Profile, private details and documents are returned as clones, so callers do not
 * hold the store's objects. Profile edits can also rewrite the served zones, and submitting checks
 * what the other calls have stored. Pictures and offers come from two sibling modules merged into
 * the same object.
 */
import type { ProFileApi } from '@/core/api/contract';
import { fileId } from '@/core/api/fileId';
import type { Professional, ProfessionalDocument, ProfessionalPrivate } from '@/core/api/records';
import { zonesWithin } from '@/core/domain/geometry';
import { uuid } from '@/core/domain/ids';
import { travelsToClients } from '@/core/domain/professionalKind';
import { DOCUMENT_MIME_TYPES, validateUpload } from '@/core/domain/uploads';
import type { DemoStore } from '../DemoStore';
import { dossierOf } from '../rules/dossierOf';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { given } from '../store/given';
import { clone, iso } from '../store/rows';
import { demoProGallery } from './proGallery';
import { demoProOffers } from './proOffers';

/**
 * The whitelist for updateProfile. Adding a name here lets professionals write that field
 * themselves, so status, rating_avg and premium_eligible must stay out. The satisfies clause makes
 * a misspelt field a type error.
 */
const editable = [
  'display_name',
  'bio',
  'years_experience',
  'kind',
  'accepting_requests',
  'salon_address_line1',
  'salon_address_details',
  'salon_latitude',
  'salon_longitude',
  'salon_zone_id',
  'base_latitude',
  'base_longitude',
  'travel_radius_km',
] as const satisfies readonly (keyof Professional)[];

const privateFields = [
  'legal_name',
  'phone',
  'national_id_number',
  'business_address',
  'tax_identifier',
  'current_tool',
] as const satisfies readonly (keyof ProfessionalPrivate)[];

export function demoProFile(frame: DemoFrame): ProFileApi {
  const { store, user, role } = frame;
  // Returns the store's own row, which callers change in place; anything handed out must be
  // cloned.
  const myself = (): Professional =>
    store.professional(role('professional').id) ?? fail('PROFESSIONAL_NOT_FOUND');

  return {
    ...demoProGallery(frame),
    ...demoProOffers(frame),

    getDossier: async () => dossierOf(store, user().id),

    updateProfile: async (fields) => {
      const professional = myself();
      const changes = given(fields, editable);
      // Must be worked out before Object.assign, after which the old name is gone and the two
      // would be equal. Sending the current name again does not count as a rename.
      const isRenamed =
        changes.display_name !== undefined && changes.display_name !== professional.display_name;
      Object.assign(professional, changes);
      if (isRenamed) store.ensureSlug(professional, true);
      // Tests for the key, not its value, so clearing the latitude also gets here and is then
      // turned away in serveZonesAround. A longitude sent alone does not start a new search; it is
      // used the next time latitude or radius is sent.
      if ('base_latitude' in changes || 'travel_radius_km' in changes) {
        serveZonesAround(store, professional);
      }
      return clone(professional);
    },

    updatePrivate: async (fields) => {
      const { id } = role('professional');
      let row = store.privates.find((own) => own.professional_id === id);
      // The row is created on the first save. It is pushed before it is filled, which works
      // because the assignment below changes the same object.
      if (!row) {
        row = {
          professional_id: id,
          legal_name: '',
          phone: '',
          national_id_number: null,
          business_address: null,
          tax_identifier: null,
        };
        store.privates.push(row);
      }
      return clone(Object.assign(row, given(fields, privateFields)));
    },

    uploadDocument: async (type, file) => {
      // The file is checked before the account, so a bad file gives its own error even when nobody
      // is signed in.
      const problem = validateUpload(file, DOCUMENT_MIME_TYPES);
      if (problem) fail(problem);
      const { id } = role('professional');
      // Only the file's description is stored, not its content. A new document starts as pending,
      // which already counts towards an application.
      const document: ProfessionalDocument = {
        id: uuid(),
        professional_id: id,
        doc_type: type,
        storage_path: `${id}/${fileId(file)}`,
        file_name: file.name,
        status: 'pending',
        review_note: null,
        created_at: iso(),
      };
      store.documents.push(document);
      return clone(document);
    },

    deleteDocument: async (documentId) => {
      const { id } = user();
      const document = store.documents.find(
        (row) => row.id === documentId && row.professional_id === id,
      );
      // Once a document has been decided on, it can no longer be removed. An unknown id, or a
      // document of someone else, passes this check as undefined.
      if (document && document.status !== 'pending') fail('DOCUMENT_LOCKED');
      // With document undefined the filter keeps every row, so the call does nothing and reports
      // no error.
      store.documents = store.documents.filter((row) => row !== document);
    },

    setZones: async (zoneIds) => setZones(store, role('professional').id, zoneIds),

    setAvailability: async (windows) => {
      const { id } = role('professional');
      // Replaces the whole week: the professional's old windows are dropped and the new ones get
      // new ids. An empty list clears the week; other professionals' rows are kept.
      store.availability = [
        ...store.availability.filter((row) => row.professional_id !== id),
        ...windows.map(({ weekday, start_time, end_time }) => ({
          id: uuid(),
          professional_id: id,
          weekday,
          start_time,
          end_time,
        })),
      ];
    },

    addException: async (day) => {
      const { id } = role('professional');
      // Adding the same day again does nothing, so a day has one row per professional.
      if (!store.exceptions.some((row) => row.professional_id === id && row.day === day)) {
        store.exceptions.push({ professional_id: id, day });
      }
    },

    removeException: async (day) => {
      const { id } = user();
      store.exceptions = store.exceptions.filter(
        (row) => row.professional_id !== id || row.day !== day,
      );
    },

    submitApplication: async () => {
      const professional = myself();
      // A rejected application may be sent again; a pending or approved one may not.
      if (professional.status !== 'draft' && professional.status !== 'rejected') {
        fail('APPLICATION_ALREADY_SUBMITTED');
      }
      const missing = missingPieces(store, professional);
      // The names are joined by commas into the error's detail, for example 'phone,zones'. Nothing
      // has been changed at this point.
      if (missing.length > 0) fail('APPLICATION_INCOMPLETE', missing.join(','));
      professional.status = 'pending';
      professional.submitted_at = iso();
      // Clears the reason of an earlier decision, which no longer applies to the new submission.
      professional.status_reason = null;
      store.ensureSlug(professional);
      store.notifyAdmins(
        'admin_message',
        'Nouveau dossier professionnel',
        `${professional.display_name} a soumis son dossier pour validation.`,
      );
      return clone(professional);
    },
  };
}

function setZones(store: DemoStore, professionalId: string, zoneIds: readonly string[]): void {
  // The Set drops repeated ids, so each zone is stored once per professional. An empty list leaves
  // the professional with no zones.
  store.proZones = [
    ...store.proZones.filter((row) => row.professional_id !== professionalId),
    ...[...new Set(zoneIds)].map((zone_id) => ({ professional_id: professionalId, zone_id })),
  ];
}

/** Without a complete work area the zones stay as they are. */
function serveZonesAround(store: DemoStore, professional: Professional): void {
  const { id, base_latitude: latitude, base_longitude: longitude, travel_radius_km } = professional;
  // The coordinates are tested by type because 0 is a valid latitude or longitude; a radius of 0
  // counts as missing.
  if (typeof latitude !== 'number' || typeof longitude !== 'number' || !travel_radius_km) return;
  const zones = zonesWithin(store.zones, { latitude, longitude }, travel_radius_km);
  // Replaces zones chosen by hand as well. If no zone lies within the radius, none is left.
  setZones(
    store,
    id,
    zones.map((zone) => zone.id),
  );
}

/** What an application still lacks, in the order of its steps. */
function missingPieces(store: DemoStore, professional: Professional): string[] {
  const { id, display_name, kind, salon_zone_id } = professional;
  const isMine = (row: { professional_id: string }) => row.professional_id === id;
  const details = store.privates.find(isMine);
  // The order of these keys is the order in the error's detail. Each value says whether the piece
  // is there; a missing private row makes both legal_name and phone missing.
  const pieces = {
    display_name: display_name.trim().length >= 2,
    legal_name: (details?.legal_name.trim().length ?? 0) >= 2,
    phone: Boolean(details?.phone),
    identity_document: store.documents.some(
      (row) => isMine(row) && row.doc_type === 'identity' && row.status !== 'rejected',
    ),
    services: store.proServices.some((row) => isMine(row) && row.is_active),
    // A salon serves the zone that it is in.
    zones: travelsToClients(kind) ? store.proZones.some(isMine) : Boolean(salon_zone_id),
  };
  return Object.entries(pieces)
    .filter(([, isThere]) => !isThere)
    .map(([name]) => name);
}

/*
 * Gathers the rows kept about one professional from the store's tables into a single cloned
 * dossier, or null for an unknown id.
 */
import type { ProDossier } from '@/core/api/records';
import type { DemoTables } from '../store/DemoTables';
import { clone } from '../store/rows';

/** All that is kept of a professional. */
export function dossierOf(store: DemoTables, id: string): ProDossier | null {
  const professional = store.professional(id);
  if (!professional) return null;
  // Fits each table here that carries professional_id. Zones and exceptions are then reduced to
  // bare ids and days.
  const isTheirs = (row: { professional_id: string }) => row.professional_id === id;
  return clone({
    professional: {
      ...professional,
      base_latitude: professional.base_latitude ?? null,
      base_longitude: professional.base_longitude ?? null,
    },
    private: store.privates.find(isTheirs) ?? null,
    documents: store.documents.filter(isTheirs),
    zone_ids: store.proZones.filter(isTheirs).map((row) => row.zone_id),
    services: store.proServices.filter(isTheirs),
    availability: store.availability.filter(isTheirs),
    exceptions: store.exceptions.filter(isTheirs).map((row) => row.day),
  });
}

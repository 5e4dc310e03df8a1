import type {
  DocumentType,
  Professional,
  ProfessionalPrivate,
  Profile,
  ServiceOffer,
} from '@/core/api/records';
import { DEMO_IDS } from '@/core/demo/seed/demoAccounts';
import type { DemoStore } from '@/core/demo/DemoStore';
import { uuid } from '@/core/domain/ids';
import type { AvailabilityWindow } from '@/core/domain/types';

import type { Procedure } from './procedures';

/** Somebody new, who signs in with the address. */
export function addNewcomer(store: DemoStore, first_name: string, email: string): Profile {
  const client = store.profile(DEMO_IDS.customer);
  if (!client) throw new Error('The demo has its client');
  const newcomer: Profile = {
    ...client,
    id: uuid(),
    first_name,
    last_name: '',
    email,
    phone: null,
    email_verified_at: null,
  };
  store.profiles.push(newcomer);
  return newcomer;
}

/** How the service takes an application. In the demo nobody can begin one. */
export function applicationsOf(store: DemoStore): {
  procedures: Record<string, Procedure>;
  writes: Record<string, Procedure>;
} {
  return {
    procedures: {
      become_professional: async (_given, _api, id) => {
        const draft = store.professional(DEMO_IDS.draft);
        const profile = store.profile(id);
        if (!draft || !profile) throw new Error('AUTH_REQUIRED');
        profile.role = 'professional';
        store.professionals.push({ ...draft, id, display_name: '', accepting_requests: true });
        return { status: 'draft' };
      },
      mark_email_verified: async (_given, _api, id) => {
        Object.assign(store.profile(id) ?? {}, { email_verified_at: new Date().toISOString() });
      },
      my_alert_channels: (_given, api) => api.myAlertChannels(),
      submit_professional_application: async (_given, { pro }, id) => {
        if (!store.profile(id)?.email_verified_at) throw new Error('EMAIL_NOT_CONFIRMED');
        return pro.submitApplication();
      },
      set_my_availability: (given: { p_windows: AvailabilityWindow[] }, { pro }) =>
        pro.setAvailability(given.p_windows),
    },
    writes: {
      'PATCH profiles': (row: Partial<Profile>, api) => api.updateMe(row),
      'PATCH professionals': (row: Partial<Professional>, { pro }) => pro.updateProfile(row),
      'POST professional_private': (row: Partial<ProfessionalPrivate>, { pro }) =>
        pro.updatePrivate(row),
      'POST professional_services': (row: ServiceOffer, { pro }) =>
        pro.saveService(row.service_id, row.price_cents, row.is_active),
      'POST professional_documents': (
        row: { doc_type: DocumentType; file_name: string },
        { pro },
      ) => pro.uploadDocument(row.doc_type, { name: row.file_name, size: 1, type: 'image/jpeg' }),
    },
  };
}

/*
 * Shows staff the professionals' files and moves their accounts between statuses. The `steps`
 * table decides which action is possible from which status, and `reviewProfessional` applies it,
 * stores the reason, audits it and notifies the professional. Documents are judged separately,
 * without changing the account. Premium eligibility is for administrators only, and withdrawing it
 * also switches off the offers that depend on it.
 */
import type { AdminProfessionalsApi } from '@/core/api/contract';
import type { Professional, ProfessionalAction, ProfessionalStatus } from '@/core/api/records';
import type { DemoStore } from '../DemoStore';
import { dossierOf } from '../rules/dossierOf';
import { fail } from '../store/fail';
import type { DemoFrame } from '../frame';
import { newestFirst } from '../store/newestFirst';
import { clone, contains, iso, pageOf } from '../store/rows';

/**
 * A suspended account can't be approved, only reactivated. No action starts from 'draft', so a
 * draft can't be approved directly.
 */
const steps: Record<ProfessionalAction, { from: ProfessionalStatus[]; to: ProfessionalStatus }> = {
  approve: { from: ['pending', 'rejected'], to: 'approved' },
  reject: { from: ['pending'], to: 'rejected' },
  suspend: { from: ['approved'], to: 'suspended' },
  reactivate: { from: ['suspended'], to: 'approved' },
};

/**
 * Covers the statuses that an action in `steps` can lead to.
 */
const titles: Partial<Record<ProfessionalStatus, string>> = {
  approved: 'Compte validé',
  suspended: 'Compte suspendu',
  rejected: 'Dossier refusé',
};

/** The professionals' files, and what becomes of them. */
export function demoAdminProfessionals(frame: DemoFrame): AdminProfessionalsApi {
  const { store, reviewerId, adminId } = frame;
  const find = (id: string): Professional =>
    store.professional(id) ?? fail('PROFESSIONAL_NOT_FOUND');

  return {
    // A fixed answer for the demo: each id given is reachable, by email alone.
    proReachability: async (ids) => {
      reviewerId();
      const channels = { app: false, web: false, email: true };
      return Object.fromEntries(ids.map((id) => [id, { reachable: true, channels }]));
    },

    listProfessionals: async (status) => {
      reviewerId();
      return clone(store.professionals.filter((row) => !status || row.status === status));
    },

    searchProfessionals: async ({ status, search, ...page }) => {
      reviewerId();
      const found = store.professionals.filter(
        (row) => (!status || row.status === status) && contains(search, row.display_name),
      );
      return pageOf(found.sort(newestFirst), page);
    },

    getProfessional: async (id) => {
      reviewerId();
      // If there is no dossier, that empty result is returned as it is.
      const dossier = dossierOf(store, id);
      // Days off are the professional's own affair.
      return dossier && { ...dossier, exceptions: [], profile: clone(store.profile(id) ?? null) };
    },

    // The demo keeps no files.
    getDocumentUrl: async ({ id }) => {
      // The guard runs as an argument, so a refused caller leaves no audit entry.
      store.audit(reviewerId(), 'document_viewed', 'professional_documents', id);
      return '';
    },

    reviewProfessional: async (id, action, reason) => {
      const actorId = reviewerId();
      const professional = find(id);
      const { from, to } = steps[action];
      // Checked before the reason, so an impossible action is reported as such even when no reason
      // was given.
      if (!from.includes(professional.status)) fail('INVALID_PROFESSIONAL_ACTION');
      const isRefusal = action === 'reject' || action === 'suspend';
      if (isRefusal && !reason?.trim()) fail('REASON_REQUIRED');

      professional.status = to;
      // Approving or reactivating clears the reason of an earlier refusal or suspension.
      professional.status_reason = isRefusal ? (reason?.trim() ?? null) : null;
      // Reactivating keeps the date of the first approval.
      if (action === 'approve') professional.approved_at = iso();
      store.audit(actorId, `professional_${action}`, 'professionals', id, { reason });
      store.notify(
        id,
        'account_status',
        titles[to] ?? '',
        professional.status_reason ?? 'Votre compte professionnel est validé.',
      );
      return clone(professional);
    },

    setPremiumEligibility: async (id, eligible) => {
      const actorId = adminId();
      const professional = find(id);
      professional.premium_eligible = eligible;
      // Granting eligibility again doesn't switch the offers back on.
      if (!eligible) stopPremiumOffers(store, id);
      store.audit(actorId, 'professional_premium_eligibility', 'professionals', id, {
        premium_eligible: eligible,
      });
      return clone(professional);
    },

    // A document can be judged again: the new verdict and note replace the old ones, and a blank
    // note becomes null.
    reviewDocument: async (id, approve, note) => {
      const actorId = reviewerId();
      const document = store.documents.find((row) => row.id === id) ?? fail('DOCUMENT_NOT_FOUND');
      document.status = approve ? 'approved' : 'rejected';
      document.review_note = note?.trim() || null;
      store.audit(actorId, `document_${document.status}`, 'professional_documents', id);
      return clone(document);
    },
  };
}

/**
 * The tier is on the service, not on the offer, so each offer's service is looked up. An offer
 * whose service isn't found is left alone. Once switched off, an offer no longer lets
 * `requireAssignable` pass its professional.
 */
function stopPremiumOffers(store: DemoStore, professionalId: string): void {
  for (const offer of store.proServices) {
    const service = store.services.find((row) => row.id === offer.service_id);
    if (offer.professional_id === professionalId && service?.tier === 'premium') {
      offer.is_active = false;
    }
  }
}

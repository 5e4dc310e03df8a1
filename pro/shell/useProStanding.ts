import { useQuery } from '@tanstack/react-query';

import { useAuth } from '@/account/session';
import { hasAlertChannel, type AlertChannels } from '@/core/domain/phoneVerification';
import { useTempPasswordState } from '@/pro/gates';
import { proQueries } from '@/pro/kit';

import { showNoDossier, showProGate } from './gateRules';
import { useProPushRegistration } from './useProPushRegistration';

/** What stands in place of the space. */
export type ProBarrier =
  | { kind: 'tempPassword'; state: 'must_change' | 'expired' }
  | { kind: 'account' }
  | { kind: 'noDossier' }
  | { kind: 'alerts'; channels: AlertChannels; denied: boolean }
  | { kind: 'dossierFailed' };

export interface ProStanding {
  approved: boolean;
  /** Nothing of the space can be drawn before. */
  hasDossier: boolean;
  barrier: ProBarrier | null;
}

/** How far the signed-in person gets into the professionals' space. */
export function useProStanding(): ProStanding {
  const { ready, profile } = useAuth();
  const isProfessional = profile?.role === 'professional';
  const dossier = useQuery({ ...proQueries.dossier(), enabled: isProfessional });
  const approved = dossier.data?.professional.status === 'approved';

  const push = useProPushRegistration(isProfessional && !dossier.isPending);
  const known = useQuery({ ...proQueries.alertChannels(), enabled: approved }).data;
  const tempPassword = useTempPasswordState(isProfessional).data ?? 'none';

  const findBarrier = (): ProBarrier | null => {
    if (isProfessional && tempPassword !== 'none') {
      return { kind: 'tempPassword', state: tempPassword };
    }
    if (showProGate(ready, profile)) return { kind: 'account' };
    if (showNoDossier(profile?.role, dossier)) return { kind: 'noDossier' };
    if (approved && push !== 'idle' && known) {
      const channels = { ...known, app: known.app || push === 'registered' };
      if (!hasAlertChannel(channels)) {
        return { kind: 'alerts', channels, denied: push === 'denied' };
      }
    }
    // Counted, since a query without data forgets its error while it tries again.
    const hasFailed = dossier.errorUpdateCount > 0 && !dossier.data;
    return isProfessional && hasFailed ? { kind: 'dossierFailed' } : null;
  };
  return { approved, hasDossier: Boolean(dossier.data), barrier: findBarrier() };
}

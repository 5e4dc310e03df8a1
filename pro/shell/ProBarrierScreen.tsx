import { useQuery } from '@tanstack/react-query';

import { AlertGate, NoDossierScreen, ProGateScreen, TempPasswordScreen } from '@/pro/gates';
import { proQueries } from '@/pro/kit';

import { DossierFailed } from './DossierFailed';
import type { ProBarrier } from './useProStanding';

export interface ProBarrierScreenProps {
  barrier: ProBarrier;
  switchToClient: () => void;
}

export function ProBarrierScreen({ barrier, switchToClient }: ProBarrierScreenProps) {
  const alertChannels = useQuery({ ...proQueries.alertChannels(), enabled: false });
  switch (barrier.kind) {
    case 'tempPassword':
      return <TempPasswordScreen state={barrier.state} />;
    case 'account':
      return <ProGateScreen onSwitchToClient={switchToClient} />;
    case 'noDossier':
      return <NoDossierScreen />;
    case 'dossierFailed':
      return <DossierFailed />;
    case 'alerts':
      return (
        <AlertGate
          channels={barrier.channels}
          denied={barrier.denied}
          onRefresh={() => void alertChannels.refetch()}
          refreshing={alertChannels.isFetching}
        />
      );
  }
}

import { useAuth } from '@/account/session';
import { api } from '@/core/api/backend';
import type { SalonMember } from '@/core/api/records';
import { Panel, usePro, type Flash } from '@/pro/kit';
import { Button, T } from '@/shell/ui';

import { useTeamWrite } from './useTeamWrite';

export interface WorkHereProps {
  members: readonly SalonMember[];
  isSalon: boolean;
  flash: Flash;
}

/** Puts the owner into the team's calendar, or takes them out of it. */
export function WorkHere({ members, isSalon, flash }: WorkHereProps) {
  const { team } = usePro().tx;
  const { profile } = useAuth();
  const save = useTeamWrite(flash, (enabled: boolean) => api.salon.workHere(enabled));
  const worksHere = members.some(({ user_id, is_active }) => is_active && user_id === profile?.id);
  const join = isSalon ? team.workHereOnSalon : team.workHereOnHome;
  return (
    <Panel>
      <T>{isSalon ? team.workHereSalon : team.workHereHome}</T>
      <Button
        variant="secondary"
        title={worksHere ? team.workHereOff : join}
        loading={save.isPending}
        onPress={() => save.mutate(!worksHere)}
      />
    </Panel>
  );
}

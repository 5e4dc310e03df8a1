import { useQuery } from '@tanstack/react-query';

import { proQueries } from './proQueries';

/** Who can take care of an appointment; nobody until the team is known. */
export function useTeam() {
  const members = useQuery(proQueries.team()).data ?? [];
  return {
    all: members,
    active: members.filter(({ is_active }) => is_active).map(({ id, name }) => ({ id, name })),
    /** Of those who have left too. */
    nameOf: (id: string | null | undefined) => members.find((member) => member.id === id)?.name,
  };
}

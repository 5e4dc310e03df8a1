import { useQuery } from '@tanstack/react-query';

import { useAuth } from '@/account/session';
import { teamCapacity } from '@/core/domain/team';
import { FlashScreen, PageHeader, proQueries, useFlash, usePro } from '@/pro/kit';
import { layoutText } from '@/pro/texts';
import { Gap, ListItem, Loading, Query, T, useAnswered } from '@/shell/ui';
import { usePullToRefresh } from '@/shell/ui/usePullToRefresh';

import { journalTexts } from '../journal/journalText';
import { HowTeamsWork } from './HowTeamsWork';
import { PlainTeam } from './PlainTeam';
import { ReassignPanel } from './ReassignPanel';
import { TeamChoice } from './TeamChoice';
import { teamQueries, useRefreshTeam } from './teamQueries';
import { Workspace } from './Workspace';

export interface TeamScreenProps {
  /** To a path of the professionals' space. */
  go?: (href: string) => void;
  /** Invites in another way than the screen's own. */
  onInvite?: () => void;
}

/** The people who work with a professional. */
export function TeamScreen({ go, onInvite }: TeamScreenProps) {
  const { tx, locale } = usePro();
  const { profile } = useAuth();
  const flash = useFlash();
  const team = useQuery(proQueries.team());
  const workspace = useQuery({
    ...proQueries.workspace(profile?.id ?? ''),
    enabled: profile !== null,
  });
  const pull = usePullToRefresh(useRefreshTeam());

  if (!useAnswered(team, workspace, useQuery(teamQueries.toReassign()))) return <Loading />;
  const active = team.data?.filter((member) => member.is_active).length;
  return (
    <FlashScreen {...pull} flash={flash}>
      <PageHeader
        title={tx.team.title}
        subtitle={active === undefined ? undefined : tx.team.summary(active, teamCapacity(active))}
      />
      <Query query={team}>{() => null}</Query>
      <ReassignPanel flash={flash} />
      <T variant="heading" role="heading">
        {layoutText(locale).teamPeople}
      </T>
      <Gap />
      {workspace.isLoading ? (
        <Loading />
      ) : workspace.data ? (
        <Workspace workspace={workspace.data} flash={flash} onInvite={onInvite} />
      ) : (
        team.data && <PlainTeam members={team.data} flash={flash} />
      )}
      <TeamChoice flash={flash} />
      <HowTeamsWork />
      {go && <ListItem title={journalTexts[locale].title} onPress={() => go('/pro/journal')} />}
    </FlashScreen>
  );
}

import { useQuery } from '@tanstack/react-query';

import { api } from '@/core/api/backend';
import { Disclosure, Panel, SwitchRow, usePro, type Flash } from '@/pro/kit';
import { layoutText } from '@/pro/texts';

import { Points } from './Points';
import { teamQueries } from './teamQueries';
import { useTeamWrite } from './useTeamWrite';

/** Whether clients choose the person they book with. */
export function TeamChoice({ flash }: { flash: Flash }) {
  const { tx, locale } = usePro();
  const stored = useQuery(teamQueries.choice());
  const save = useTeamWrite(flash, (enabled: boolean) => api.pro.setTeamChoice(enabled));
  const isOn = stored.data ?? false;
  return (
    <Panel>
      <SwitchRow
        label={tx.team.choiceTitle}
        help={isOn ? tx.team.choiceOn : tx.team.choiceOff}
        value={save.isPending ? save.variables : isOn}
        disabled={save.isPending || stored.isLoading}
        onChange={(enabled) => save.mutate(enabled)}
      />
      <Disclosure title={layoutText(locale).learnMore}>
        <Points points={tx.team.choiceHow} />
      </Disclosure>
    </Panel>
  );
}

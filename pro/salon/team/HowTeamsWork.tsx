import { Disclosure, Panel, usePro } from '@/pro/kit';
import { T } from '@/shell/ui';

import { Points } from './Points';

export function HowTeamsWork() {
  const { tx } = usePro();
  return (
    <Panel>
      <Disclosure title={tx.team.howTitle}>
        <T variant="small">{tx.team.sub}</T>
        <Points points={tx.team.how} />
      </Disclosure>
    </Panel>
  );
}

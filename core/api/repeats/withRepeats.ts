import type { BackendApi } from '@/core/api/contract';

import { customerRepeats } from './customerRepeats';
import { messagesRepeats } from './messagesRepeats';
import { proRepeats } from './proRepeats';
import { salonRepeats } from './salonRepeats';
import type { Repeats } from './Repeats';
import { sendOnce, type Repeat, type Write } from './sendOnce';
import { topLevelRepeats } from './topLevelRepeats';

type AnyWrite = Write<unknown[], unknown>;
type AnyRepeats = Readonly<Record<string, 'read' | Repeat<unknown[], unknown>>>;

/** The operations of a group, whose writes survive a lost answer. `open` gives the group itself. */
function guard<Group>(open: () => Group, repeats: Repeats<Group>): Group {
  const operations = Object.entries(repeats as unknown as AnyRepeats).map(([name, repeat]) => {
    const plain: AnyWrite = (...given) => (open() as Record<string, AnyWrite>)[name]!(...given);
    return [name, typeof repeat === 'string' ? plain : sendOnce(plain, repeat)];
  });
  return Object.fromEntries(operations) as Group;
}

/** The backend, for lines that lose answers. */
export const withRepeats = (backend: BackendApi): BackendApi => ({
  ...guard(() => backend, topLevelRepeats),
  isDemo: backend.isDemo,
  customer: guard(() => backend.customer, customerRepeats(backend)),
  pro: guard(() => backend.pro, proRepeats(backend)),
  messages: guard(() => backend.messages, messagesRepeats(backend)),
  salon: guard(() => backend.salon, salonRepeats(backend)),
  // Nobody moderates in this app.
  admin: backend.admin,
});

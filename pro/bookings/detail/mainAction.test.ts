import { mainAction, type MainActionInput } from './mainAction';

const nothing = {
  ended: false,
  canAnswer: false,
  canStart: false,
  salon: false,
  awaitingCash: false,
};

it.each<[Partial<MainActionInput> & Pick<MainActionInput, 'status'>, string | null]>([
  [{ status: 'pending' }, 'accept'],
  [{ status: 'accepted' }, 'trip'],
  [{ status: 'accepted', salon: true }, null],
  [{ status: 'accepted', salon: true, canStart: true }, 'start'],
  [{ status: 'accepted', canStart: true, ended: true }, 'start'],
  [{ status: 'accepted', canStart: true, ended: true, canAnswer: true }, 'happened'],
  [{ status: 'in_progress' }, 'complete'],
  [{ status: 'completed', awaitingCash: true }, 'declare'],
  [{ status: 'completed' }, null],
  [{ status: 'disputed', awaitingCash: true }, null],
  [{ status: 'loading', canStart: true }, null],
])('puts one step forward: %j, %s', (input, action) => {
  expect(mainAction({ ...nothing, ...input })).toBe(action);
});

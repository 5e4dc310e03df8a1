const pending = new Map<string, Promise<unknown>>();

/** Work on one thing, by its name: each waits for the one before it, which may have failed. */
export function inTurn<Result>(name: string, work: () => Promise<Result>): Promise<Result> {
  const turn = (pending.get(name) ?? Promise.resolve()).then(work, work);
  pending.set(name, turn);
  const forget = () => {
    if (pending.get(name) === turn) pending.delete(name);
  };
  turn.then(forget, forget);
  return turn;
}

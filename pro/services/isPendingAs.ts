/** Whether a row is what was proposed, and still waits for the team. */
export const isPendingAs =
  <Input extends object>(input: Input) =>
  (row: Input & { status: string }): boolean =>
    row.status === 'pending' &&
    (Object.keys(input) as (keyof Input)[]).every((name) => row[name] === input[name]);

import { isSameText } from '@/core/api/repeats/attempts';

/** Whether a row is what was proposed, and still waits for the team. */
export const isPendingAs =
  <Input extends object>(input: Input) =>
  (row: Input & { status: string }): boolean =>
    row.status === 'pending' &&
    (Object.keys(input) as (keyof Input)[]).every((name) => {
      const [stored, sent] = [row[name], input[name]];
      return typeof sent === 'string' ? isSameText(String(stored), sent) : stored === sent;
    });

import type { Repeat, Write } from './sendOnce';

/** What each operation of a group does when it comes again because its answer was lost. */
export type Repeats<Group> = {
  readonly [Name in keyof Group]: Group[Name] extends Write<infer Given, infer Answer>
    ? 'read' | Repeat<Given, Answer>
    : never;
};

import type { Repeat, Write } from './sendOnce';

/**
 * What each operation of a group does when it comes again because its answer was lost. "compared":
 * its screen looks, since only the screen knows enough.
 */
export type Repeats<Group> = {
  readonly [Name in keyof Group]: Group[Name] extends Write<infer Given, infer Answer>
    ? 'read' | 'compared' | Repeat<Given, Answer>
    : never;
};

import { EXTRA_ALIASES, MORE_ALIASES, SUPPORT_ALIASES } from './aliases';

/** What people type for the subject of a guide, in any language. */
export const SUPPORT_KEYS: ReadonlyMap<string, string> = new Map(
  Object.entries({ ...SUPPORT_ALIASES, ...MORE_ALIASES }).map(([id, phrase]) => [
    id,
    `${phrase} ${(EXTRA_ALIASES as Record<string, string>)[id] ?? ''}`.trim(),
  ]),
);

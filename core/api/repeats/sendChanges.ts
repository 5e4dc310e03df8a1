/** A text that was emptied may be stored as none. */
const contentOf = (value: unknown) => (value === '' ? null : (value ?? null));

/** Of the wanted fields, those that are not stored so. */
export function changesTo<Fields extends object>(
  stored: { readonly [Name in keyof NoInfer<Fields>]?: unknown } | null | undefined,
  wanted: Fields,
): Partial<Fields> {
  const entries = Object.entries(wanted) as [keyof Fields, unknown][];
  const changed = entries.filter(([name, value]) => contentOf(stored?.[name]) !== contentOf(value));
  return Object.fromEntries(changed) as Partial<Fields>;
}

/**
 * For a write that leaves alone what it is not given: sends only the fields that were changed here. The
 * others may have been stored anew on another device.
 */
export async function sendChanges<Fields extends object, Answer>(
  stored: Parameters<typeof changesTo<Fields>>[0],
  wanted: Fields,
  send: (changes: Partial<NoInfer<Fields>>) => Promise<Answer>,
): Promise<Answer | undefined> {
  const changes = changesTo(stored, wanted);
  return Object.keys(changes).length > 0 ? send(changes) : undefined;
}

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

/** What was sent since a record was read: it may be stored by now, though the answer was lost. */
const sentSince = new WeakMap<object, object>();

/**
 * For a write that leaves alone what it is not given: sends only the fields that were changed here. The
 * others may have been stored anew on another device.
 */
export async function sendChanges<Fields extends object, Answer>(
  stored: Parameters<typeof changesTo<Fields>>[0],
  wanted: Fields,
  send: (changes: Partial<NoInfer<Fields>>) => Promise<Answer>,
): Promise<Answer | undefined> {
  const touched = { ...(stored && sentSince.get(stored)), ...changesTo(stored, wanted) };
  const names = Object.keys(touched) as (keyof Fields)[];
  if (names.length === 0) return undefined;
  if (stored) sentSince.set(stored, touched);
  return send(Object.fromEntries(names.map((name) => [name, wanted[name]])) as Partial<Fields>);
}

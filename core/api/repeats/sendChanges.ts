/** A text that was emptied may be stored as none. */
const contentOf = (value: unknown) => (value === '' ? null : (value ?? null));

/** The names of what was sent since a record was read: it may be stored by now, also without an answer. */
const sentSince = new WeakMap<object, ReadonlySet<string>>();

/** Of the wanted fields, those to send: they are not stored so, or may no longer be. */
export function changesTo<Fields extends object>(
  stored: { readonly [Name in keyof NoInfer<Fields>]?: unknown } | null | undefined,
  wanted: Fields,
): Partial<Fields> {
  const sent = (stored && sentSince.get(stored)) ?? new Set();
  const isChanged = ([name, value]: [string, unknown]) =>
    sent.has(name) || contentOf(stored?.[name as keyof Fields]) !== contentOf(value);
  const changes = Object.entries(wanted).filter(isChanged);
  if (stored) sentSince.set(stored, new Set(changes.map(([name]) => name)));
  return Object.fromEntries(changes) as Partial<Fields>;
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

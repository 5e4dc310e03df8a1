type UuidGenerator = () => string;

let installed: UuidGenerator | null = null;

/** From now on `uuid` asks this generator; null removes it again. */
export function setUuidGenerator(generator: UuidGenerator | null | undefined): void {
  installed = generator ?? null;
}

export const UUID_FORM = '[0-9a-f]{8}(?:-[0-9a-f]{4}){3}-[0-9a-f]{12}';
export const UUID = new RegExp(`^${UUID_FORM}$`, 'i');

/** For what comes from outside, such as a link or a push: anything but an id counts as none. */
export const idOrNull = (value: unknown): string | null =>
  typeof value === 'string' && UUID.test(value) ? value : null;

/** A random version-4 UUID. */
export function uuid(): string {
  if (installed) return installed();

  // Typed as always there, but a phone's script engine has none of its own.
  const crypto = globalThis.crypto as Partial<Crypto> | undefined;
  if (crypto?.randomUUID) return crypto.randomUUID();

  const bytes = new Uint8Array(16);
  if (crypto?.getRandomValues) crypto.getRandomValues(bytes);
  else bytes.forEach((_, i) => (bytes[i] = Math.floor(Math.random() * 256)));
  const hex = Array.from(bytes, (byte, i) => {
    const value = i === 6 ? (byte & 0x0f) | 0x40 : i === 8 ? (byte & 0x3f) | 0x80 : byte;
    return value.toString(16).padStart(2, '0');
  }).join('');
  return group(hex);
}

const group = (hex: string): string =>
  [hex.slice(0, 8), hex.slice(8, 12), hex.slice(12, 16), hex.slice(16, 20), hex.slice(20)].join(
    '-',
  );

/** The identifier that a seed text always gets: four passes of the 32-bit FNV-1a hash. */
export function demoId(seed: string): string {
  let hex = '';
  for (let pass = 0; pass < 4; pass++) {
    let hash = 2166136261 ^ Math.imul(pass, 2654435761);
    for (let i = 0; i < seed.length; i++) {
      hash = Math.imul(hash ^ seed.charCodeAt(i), 16777619);
    }
    hex += (hash >>> 0).toString(16).padStart(8, '0');
  }
  return group(`${hex.slice(0, 12)}4${hex.slice(13, 16)}8${hex.slice(17)}`);
}

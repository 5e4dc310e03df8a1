const numbersOf = (version: string) =>
  version.split('.').map((part) => Number.parseInt(part, 10) || 0);

/** "0.2.10" is later than "0.2.7". */
export function versionAtLeast(version: string | null | undefined, minimum: string): boolean {
  if (!version) return false;
  const ours = numbersOf(version);
  const wanted = numbersOf(minimum);
  for (let place = 0; place < Math.max(ours.length, wanted.length); place++) {
    const difference = (ours[place] ?? 0) - (wanted[place] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return true;
}

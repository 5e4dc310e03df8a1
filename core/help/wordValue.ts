const EXACT = 1;
const BEGINNING = 0.9;
const MISSPELT = 0.75;

/** How well a word of a question is found among these words; 0 when it is not. */
export function wordValue(word: string, among: readonly string[]): number {
  if (among.includes(word)) return EXACT;
  if (word.length < 3) return 0;
  if (among.some((known) => isBeginning(word, known))) return BEGINNING;
  if (word.length < 4) return 0;
  const allowed = word.length >= 9 ? 2 : 1;
  return among.some((known) => isMisspelling(word, known, allowed)) ? MISSPELT : 0;
}

/** Either of the other: a word being typed, or a plural of a known one. */
const isBeginning = (word: string, known: string): boolean =>
  known.startsWith(word) ||
  (known.length >= 4 && word.length - known.length <= 2 && word.startsWith(known));

const isMisspelling = (word: string, known: string, allowed: number): boolean =>
  known.length >= 4 &&
  known[0] === word[0] &&
  Math.abs(known.length - word.length) <= allowed &&
  editDistance(word, known) <= allowed;

/** Letters to add, drop, replace or swap with their neighbour. */
function editDistance(one: string, other: string): number {
  let before: number[] = [];
  let last = Array.from({ length: other.length + 1 }, (_, column) => column);
  for (let row = 1; row <= one.length; row++) {
    const current = [row];
    for (let column = 1; column <= other.length; column++) {
      const isSame = one[row - 1] === other[column - 1];
      const isSwapped = one[row - 1] === other[column - 2] && one[row - 2] === other[column - 1];
      current[column] = Math.min(
        last[column]! + 1,
        current[column - 1]! + 1,
        last[column - 1]! + (isSame ? 0 : 1),
        row > 1 && column > 1 && isSwapped ? before[column - 2]! + 1 : Infinity,
      );
    }
    before = last;
    last = current;
  }
  return last[other.length]!;
}

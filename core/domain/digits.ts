/** Arabic-Indic (٠-٩) and Extended Arabic-Indic (۰-۹) digits as ASCII ones. */
export function asciiDigits(text: string): string {
  return text.replace(/[\u0660-\u0669\u06f0-\u06f9]/g, (digit) =>
    String(digit.charCodeAt(0) & 0xf),
  );
}

/** What an Arabic keyboard types into a field for a number, as a Latin one would. */
export const asciiTyped = (text: string): string =>
  asciiDigits(text).replaceAll('٫', '.').replaceAll('،', ',');

/** Numbers within a text, with the Arabic signs inside a number as points: "٨٠٫٧٥" is "80.75", "١٬٠٧٥" "1.075". */
export const asciiNumbers = (text: string): string =>
  asciiDigits(text).replace(/(?<=\d)[٫٬،](?=\d)/g, '.');

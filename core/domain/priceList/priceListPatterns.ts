/** What price cells and pasted lists share. The pieces of patterns expect the flags "iu". */

const HOURLY_AFTER_SLASH = '/\\s*(?:hrs|hs|hr|h|heure|hour|hora|ساعة)(?!\\p{L})';
const HOURLY_WORDS = [
  '(?:par|per|por|x)\\s*(?:hrs|hs|hr|h)(?!\\p{L})',
  '(?:(?:par|per|de|à|a|an|por|x|cada|chaque|every|each)\\s+)?' +
    "(?:(?:la|le|el|the|l['’])\\s*)?(?:heure|hour|hora)(?!\\p{L})",
  'hourly',
  '(?:(?:tarifa|tarif|tasa|precio)\\s+)?(?:horaire|horario|horaria)',
  '(?:(?:في|ب|لل|لكل|ل|كل|عن)\\s*)?(?:ال)?ساعة(?!\\p{L})',
  '(?:ال)?ساعي',
].join('|');

/** "/h", "de l'heure", "لكل ساعة"… at the place where the pattern looks. */
export const HOURLY_HERE = `(?:${HOURLY_AFTER_SLASH}|${HOURLY_WORDS})`;

/** The same, anywhere in a text. */
export const HOURLY_ANYWHERE = `(?:${HOURLY_AFTER_SLASH}|(?<!\\p{L})(?:${HOURLY_WORDS}))`;

/** People also write "drh", "drhm" and "derham". */
export const DIRHAM =
  '(?:(?:d(?:h|rh?|[eií]rh)a?m?(?:e?s)?|mad|دراهم|درهم(?:ًا|اً?)?)(?!\\p{L})\\.?|د\\.م\\.?)';

/** Money of other countries, and the ryal, twenty of which make a dirham. */
export const FOREIGN =
  '(?:[€$£]|(?<!\\p{L})(?:euros?|eur|dollars?|ri?y?als?|[أاي]ورو|ريال)(?!\\p{L})|usd|gbp)';

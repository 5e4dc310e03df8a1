import type { HelpAudience } from './helpArticle';
import type { SupportTopic } from './vocabulary';

export interface SupportUrlOptions {
  audience?: HelpAudience;
  /** The id of a guide. */
  guide?: string;
  query?: string;
  topic?: SupportTopic;
}

/** The page of the support site, without its host. */
export function supportUrl(
  lang: string,
  { audience, guide, query, topic }: SupportUrlOptions = {},
): string {
  const options = Object.entries({ lang, public: audience, guide, q: query, topic });
  const given = options.flatMap(([name, value]) => (value ? [`${form(name)}=${form(value)}`] : []));
  return `/aide?${given.join('&')}`;
}

/** As a form sends it; written out, since `URLSearchParams` of some phones does not encode. */
const form = (text: string): string =>
  encodeURIComponent(text.toWellFormed?.() ?? text)
    .replace(/[!'()~]/g, (sign) => `%${sign.charCodeAt(0).toString(16).toUpperCase()}`)
    .replaceAll('%20', '+');

/** The address of a legal document in this language, where the site has a translation. */
export const legalUrl = (url: string, language: string): string =>
  ['ar', 'en', 'es'].includes(language)
    ? url.replace(/\/(conditions|confidentialite)$/, `$&-${language}`)
    : url;

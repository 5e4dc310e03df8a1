/** The tags that a professional wrote one after the other. */
export const tagsOf = (text: string): string[] =>
  text
    .split(/[,،]/)
    .map((tag) => tag.trim())
    .filter(Boolean);

import type { TextKey } from '@/core/i18n/dictionaries';

const texts: Readonly<Record<string, TextKey>> = {
  'Indisponible ce jour': 'chat.reasonUnavailable',
  'Hors de ma zone': 'chat.reasonZone',
};

/** The text of a refusal's reason that professionals can choose, which is stored in French. */
export const chosenReason = (reason: string | null): TextKey | undefined =>
  reason !== null && Object.hasOwn(texts, reason) ? texts[reason] : undefined;

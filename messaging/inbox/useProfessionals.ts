import { useQueries } from '@tanstack/react-query';

import type { Booking } from '@/core/api/records';
import { MINUTE_MS } from '@/core/domain/instants';
import { professionalQueries } from '@/market/catalogue/professionalQueries';

import type { BookedConversation } from './useBookedConversations';

export interface Person {
  name: string;
  photo: string | null;
}

/** The professional of each conversation, by id. Older backends name none: those are looked up. */
export function useProfessionals(rows: readonly BookedConversation<Booking>[]) {
  const unnamed = rows.flatMap(({ conversation, booking }) =>
    conversation.professional_id === undefined ? booking.professional_id : [],
  );
  const people = new Map<string, Person>();
  const found = useQueries({
    queries: [...new Set(unnamed)].map((id) => ({
      ...professionalQueries.detail(id),
      staleTime: 10 * MINUTE_MS,
    })),
  });
  for (const { data } of found) {
    if (!data) continue;
    const { id, display_name, avatar_path } = data.professional;
    people.set(id, { name: display_name, photo: avatar_path ?? null });
  }
  for (const { conversation } of rows) {
    const { professional_id, professional_display_name, professional_avatar_path } = conversation;
    if (!professional_id) continue;
    people.set(professional_id, {
      name: professional_display_name ?? '',
      photo: professional_avatar_path,
    });
  }
  return people;
}

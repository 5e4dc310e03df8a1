import type { SalonApi } from '@/core/api/contract';
import { createOnce } from '@/core/api/createOnce';
import type { SalonVisit, SalonVisitInput } from '@/core/api/records';
import { maskContacts } from '@/core/domain/contacts/maskContacts';
import { ApiError, toApiError } from '@/core/domain/errors';
import { uuid } from '@/core/domain/ids';
import { PHOTO_MIME_TYPES, safeFileName, validateUpload } from '@/core/domain/uploads';
import { contentOf } from '../contentOf';
import { createSalonApi } from '../createSalonApi';
import type { HostedFrame } from '../frame';
import { pathPart } from '../pathPart';
import { run } from '../run';

const MEDIA_SECONDS = 60;

export function hostedSalon({ db, rpc, tell }: HostedFrame): SalonApi {
  const media = () => db.storage.from('client-records');

  const salon = createSalonApi(rpc, {
    uploadMedia: async (clientId, ownerId, kind, file, visitId) => {
      const refusal = validateUpload(file, PHOTO_MIME_TYPES);
      if (refusal) throw new ApiError(refusal);
      const path = `${ownerId}/${pathPart(clientId)}/${uuid()}-${safeFileName(file.name)}`;
      await run(media().upload(path, await contentOf(file), { contentType: file.type }));
      try {
        await tell('salon_register_media', {
          p_client: clientId,
          p_path: path,
          p_kind: kind,
          p_visit: visitId,
        });
      } catch (failure) {
        // Perhaps only the answer was lost. While nobody can say, the file stays.
        if (toApiError(failure).code === 'NETWORK') {
          const { media: known } = await salon.client(clientId);
          if (known.some((photo) => photo.path === path)) return;
        }
        // Nobody would ever find the file again. Storage answers its failures, it does not throw.
        await media().remove([path]);
        throw failure;
      }
    },

    mediaUrl: async (path) => {
      const signed = media().createSignedUrl(path, MEDIA_SECONDS);
      return (await run<{ signedUrl: string }>(signed)).signedUrl;
    },
  });

  return {
    ...salon,
    // A visit can be corrected, but never removed.
    saveVisit: createOnce(
      salon.saveVisit,
      async (input) =>
        !input.id && (await salon.client(input.client)).visits.some((visit) => isOf(visit, input)),
    ),
  };
}

/** The server masks contacts in what it stores. */
const isOf = (visit: SalonVisit, input: SalonVisitInput): boolean =>
  visit.visited_at === input.date &&
  visit.return_on === input.returnOn &&
  visit.prestation === input.service.trim() &&
  (['formula', 'products', 'note'] as const).every(
    (name) => maskContacts(visit[name]).trim() === maskContacts(input[name]).trim(),
  );

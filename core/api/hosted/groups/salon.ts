import type { SalonApi } from '@/core/api/contract';
import { fileId } from '@/core/api/fileId';
import type { SalonClientRecord } from '@/core/api/records';
import { PHOTO_MIME_TYPES, safeFileName } from '@/core/domain/uploads';
import { createSalonApi } from '../createSalonApi';
import type { HostedFrame } from '../frame';
import { pathPart } from '../pathPart';
import { recordedFiles } from '../recordedFiles';
import { run } from '../run';

const BUCKET = 'client-records';
const MEDIA_SECONDS = 60;

export function hostedSalon({ db, rpc, tell, upload }: HostedFrame): SalonApi {
  const store = recordedFiles(db, BUCKET);

  return createSalonApi(rpc, {
    uploadMedia: async (clientId, ownerId, kind, file, visitId) => {
      const path = `${ownerId}/${pathPart(clientId)}/${fileId(file)}-${safeFileName(file.name)}`;
      await store({
        path,
        store: () => upload(BUCKET, file, PHOTO_MIME_TYPES, path),
        record: () =>
          tell('salon_register_media', {
            p_client: clientId,
            p_path: path,
            p_kind: kind,
            p_visit: visitId,
          }),
        isRecorded: async () => {
          const { media } = await rpc<SalonClientRecord>('salon_client', { p_client: clientId });
          return media.some((photo) => photo.path === path);
        },
      });
      return { id: path };
    },

    mediaUrl: async (path) => {
      const signed = db.storage.from(BUCKET).createSignedUrl(path, MEDIA_SECONDS);
      return (await run<{ signedUrl: string }>(signed)).signedUrl;
    },
  });
}

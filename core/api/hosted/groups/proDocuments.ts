import type { ProFileApi } from '@/core/api/contract';
import { fileId } from '@/core/api/fileId';
import type { ProfessionalDocument } from '@/core/api/records';
import { cutText } from '@/core/domain/cutText';
import { ApiError } from '@/core/domain/errors';
import { DOCUMENT_MIME_TYPES, safeFileName } from '@/core/domain/uploads';
import type { HostedFrame } from '../frame';
import { isStored } from '../isStored';
import { recordedFiles } from '../recordedFiles';
import { run } from '../run';

const BUCKET = 'professional-documents';
const MAX_FILE_NAME_LENGTH = 200;

type DocumentsApi = Pick<ProFileApi, 'uploadDocument' | 'deleteDocument'>;

export function hostedProDocuments({ db, uid, upload }: HostedFrame): DocumentsApi {
  const documents = () => db.from('professional_documents');
  const store = recordedFiles(db, BUCKET);

  /** Storage answers alike for a file that it keeps and for one that is gone. */
  async function removeFile(path: string): Promise<void> {
    const files = db.storage.from(BUCKET);
    const removed = await run<unknown[] | null>(files.remove([path]));
    if (removed?.length) return;

    if (await isStored(db, BUCKET, path)) throw new ApiError('DOCUMENT_LOCKED');
  }

  return {
    uploadDocument: async (type, file) => {
      const userId = await uid();
      const path = `${userId}/${fileId(file)}${safeFileName(file.name)}`;
      return store({
        path,
        store: () => upload(BUCKET, file, DOCUMENT_MIME_TYPES, path),
        record: () =>
          run<ProfessionalDocument>(
            documents()
              .insert({
                professional_id: userId,
                doc_type: type,
                storage_path: path,
                file_name: cutText(file.name, MAX_FILE_NAME_LENGTH),
              })
              .select()
              .single(),
          ),
        isRecorded: async () =>
          (await run(documents().select('id').eq('storage_path', path).maybeSingle())) !== null,
      });
    },

    deleteDocument: async (id) => {
      const document = await run<ProfessionalDocument | null>(
        documents().select().eq('id', id).maybeSingle(),
      );
      if (!document) return;
      await removeFile(document.storage_path);
      await run(documents().delete().eq('id', id));
    },
  };
}

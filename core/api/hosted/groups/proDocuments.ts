import type { ProFileApi } from '@/core/api/contract';
import type { ProfessionalDocument } from '@/core/api/records';
import { cutText } from '@/core/domain/cutText';
import { ApiError } from '@/core/domain/errors';
import { DOCUMENT_MIME_TYPES } from '@/core/domain/uploads';
import type { HostedFrame } from '../frame';
import { run } from '../run';

const BUCKET = 'professional-documents';
const MAX_FILE_NAME_LENGTH = 200;

type DocumentsApi = Pick<ProFileApi, 'uploadDocument' | 'deleteDocument'>;

export function hostedProDocuments({ db, uid, upload }: HostedFrame): DocumentsApi {
  /** Storage answers alike for a file that it keeps and for one that is gone. */
  async function removeFile(path: string): Promise<void> {
    const files = db.storage.from(BUCKET);
    const removed = await run<unknown[] | null>(files.remove([path]));
    if (removed?.length) return;

    const slash = path.lastIndexOf('/');
    const name = path.slice(slash + 1);
    const left = await run<{ name: string }[]>(
      files.list(path.slice(0, Math.max(0, slash)), { search: name }),
    );
    if (left.some((file) => file.name === name)) throw new ApiError('DOCUMENT_LOCKED');
  }

  return {
    uploadDocument: async (type, file) => {
      const storage_path = await upload(BUCKET, file, DOCUMENT_MIME_TYPES);
      return run(
        db
          .from('professional_documents')
          .insert({
            professional_id: await uid(),
            doc_type: type,
            storage_path,
            file_name: cutText(file.name, MAX_FILE_NAME_LENGTH),
          })
          .select()
          .single(),
      );
    },

    deleteDocument: async (id) => {
      const documents = () => db.from('professional_documents');
      const document = await run<ProfessionalDocument | null>(
        documents().select().eq('id', id).maybeSingle(),
      );
      if (!document) return;
      await removeFile(document.storage_path);
      await run(documents().delete().eq('id', id));
    },
  };
}

import type { ProPicturesApi } from '@/core/api/contract';
import type { GalleryPhoto } from '@/core/api/records';
import { cutText } from '@/core/domain/cutText';
import { GALLERY_CAPTION_MAX } from '@/core/domain/media';
import { callFunction, uploaded } from '../callFunction';
import { bufferOf } from '../contentOf';
import type { HostedFrame } from '../frame';
import { run } from '../run';

/** The pictures that everybody sees. Server functions store them, in their sizes. */
export function hostedProPictures({ db, rpc, tell, uid }: HostedFrame): ProPicturesApi {
  const send = async <Result>(name: string, jpeg: Uint8Array) =>
    callFunction<Result>(db, name, {
      body: await bufferOf(jpeg),
      headers: { 'content-type': 'image/jpeg' },
    });

  const remove = async (name: string) => {
    await callFunction(db, name, { method: 'DELETE' });
  };

  return {
    setAvatar: async (jpeg) =>
      uploaded((await send<{ avatar_path: string }>('pro-avatar', jpeg)).avatar_path),
    removeAvatar: () => remove('pro-avatar'),

    listMyGallery: async () =>
      run(
        db
          .from('pro_gallery_photos')
          .select()
          .eq('professional_id', await uid())
          .order('position')
          .order('created_at'),
      ),
    addGalleryPhoto: async (jpeg, caption) => {
      const text = encodeURIComponent(cutText(caption, GALLERY_CAPTION_MAX));
      return uploaded(
        (await send<{ photo: GalleryPhoto }>(`pro-gallery?caption=${text}`, jpeg)).photo,
      );
    },
    removeGalleryPhoto: (id) => remove(`pro-gallery?id=${encodeURIComponent(id)}`),
    setGalleryCaption: (id, caption) =>
      rpc('pro_gallery_set_caption', { p_id: id, p_caption: caption }),
    reorderGallery: (ids) => tell('pro_gallery_reorder', { p_ids: ids }),
  };
}

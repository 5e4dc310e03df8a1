import type { ImagePickerAsset } from 'expo-image-picker';

import { forgetPhoto } from '@/platform/forgetPhoto';

import { videoOf } from './pickMedia';

jest.mock('@/platform/forgetPhoto', () => ({ forgetPhoto: jest.fn(async () => {}) }));

const LIMIT = 10 * 1024 * 1024;

/** "sent as mp4" or why not. */
async function outcomeOf(video: Partial<ImagePickerAsset>, bytes = 1) {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(new Uint8Array(bytes)));
  return videoOf({ uri: 'file:///film.mp4', width: 1, height: 1, ...video }).then(
    ({ extension }) => `sent as ${extension}`,
    ({ code }: { code: string }) => code,
  );
}

it.each([
  [{ duration: 20_500 }, 1, 'sent as mp4'],
  [{ duration: 20_501 }, 1, 'VIDEO_TOO_LONG'],
  [{ fileSize: LIMIT }, LIMIT, 'sent as mp4'],
  [{ fileSize: LIMIT + 1 }, 1, 'VIDEO_TOO_LARGE'],
  [{}, LIMIT + 1, 'VIDEO_TOO_LARGE'],
  [{ uri: 'file:///FILM.MOV' }, 1, 'sent as mov'],
  [{ mimeType: 'video/quicktime' }, 1, 'sent as mov'],
])('%j with %d bytes: %s', async (video, bytes, expected) => {
  expect(await outcomeOf(video, bytes)).toBe(expected);
  expect(forgetPhoto).toHaveBeenLastCalledWith('uri' in video ? video.uri : 'file:///film.mp4');
});

it('sends a video without what the camera noted in it', async () => {
  const film = new TextEncoder().encode('\0\0\0\x0cudtahome');
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(film));
  const { bytes } = await videoOf({ uri: 'file:///film.mp4', width: 1, height: 1 });
  expect(new TextDecoder().decode(bytes)).toBe('\0\0\0\x0cfree\0\0\0\0');
});

import { PHOTO_MIME_TYPES, validateUpload } from '@/core/domain/uploads';

import { photoFile } from './photoFile';
import { shrinkPhoto } from './shrinkPhoto';

const mockManipulate = jest.fn();
jest.mock('expo', () => ({ requireOptionalNativeModule: () => ({}) }));
jest.mock('expo-image-manipulator', () => ({
  ImageManipulator: { manipulate: (uri: string): unknown => mockManipulate(uri) },
  SaveFormat: { JPEG: 'jpeg' },
}));

const resize = jest.fn();
const saveAsync = jest.fn(async () => ({ uri: 'file:///small.jpg', width: 1, height: 1 }));

beforeEach(() => {
  jest.clearAllMocks();
  mockManipulate.mockReturnValue({ resize, renderAsync: async () => ({ saveAsync }) });
});

it.each([
  [4000, 3000, undefined, { width: 1600 }],
  [3000, 4000, undefined, { height: 1600 }],
  [1024, 1024, 512, { width: 512 }],
  [1600, 1200, undefined, null],
  [undefined, null, undefined, null],
])('saves a photo of %p x %p, bound %p, resized to %j', async (width, height, bound, expected) => {
  expect(await shrinkPhoto('file:///photo.heic', width, height, bound)).not.toBeNull();
  expect(resize.mock.calls).toEqual(expected ? [[expected]] : []);
  expect(saveAsync).toHaveBeenCalledWith({ format: 'jpeg', compress: 0.8 });
});

it('answers nothing for a file that is no photo', async () => {
  mockManipulate.mockImplementation(() => {
    throw new Error('unreadable');
  });
  expect(await shrinkPhoto('file:///notes.txt', 10, 10)).toBeNull();
});

it('makes a file that may be uploaded of an iPhone’s photo', async () => {
  const photo = { uri: 'file:///photo.heic', width: 8064, height: 6048 };
  const file = await photoFile({ ...photo, mimeType: 'image/heic', fileSize: 12_000_000 });
  expect(file.uri).toBe('file:///small.jpg');
  expect(validateUpload(file, PHOTO_MIME_TYPES)).toBeNull();
});

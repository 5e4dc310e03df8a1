import { jpegWithin } from './jpegWithin';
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

it.each([
  [[900], 900, [0.8]],
  [[1001, 1000], 1000, [0.8, 0.6]],
  [[4000, 3000, 2000, 1500], 1500, [0.8, 0.6, 0.6, 0.6]],
])(
  'encodes a photo of %j bytes a little lower rather than be refused',
  async (sizes, kept, used) => {
    for (const size of sizes) {
      jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(new Uint8Array(size)));
    }
    const jpeg = await jpegWithin({ uri: 'file:///card.heic', width: 4000, height: 3000 }, 1000);
    expect(jpeg).toHaveLength(kept);
    expect(
      saveAsync.mock.calls.map(([options]: { compress?: number }[]) => options?.compress),
    ).toEqual(used);
  },
);

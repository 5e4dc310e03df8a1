import { forgetPhoto } from './forgetPhoto';

const mockDelete = jest.fn();
jest.mock('expo-file-system', () => ({
  File: jest.fn((uri: string) => ({ delete: () => void mockDelete(uri) })),
}));

it('removes the copies of a photo, and never the photo itself', async () => {
  const copy = 'file:///data/user/0/app.kavo/cache/ImagePicker/a.jpeg';
  await forgetPhoto(copy);
  await forgetPhoto('file:///storage/emulated/0/DCIM/Camera/a.jpg');
  expect(mockDelete.mock.calls).toEqual([[copy]]);
});

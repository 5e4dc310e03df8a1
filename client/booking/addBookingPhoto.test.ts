import { launchImageLibraryAsync } from 'expo-image-picker';

import { api } from '@/core/api/backend';

import { addBookingPhoto } from './addBookingPhoto';

jest.mock('expo-image-picker', () => ({
  ...jest.requireActual<object>('expo-image-picker'),
  launchImageLibraryAsync: jest.fn(),
}));

const MB = 1024 * 1024;

afterEach(() => jest.restoreAllMocks());

it.each([
  [
    'an Android phone’s large HEIC, made smaller',
    'file:///a.jpeg',
    'image/heic',
    8 * MB,
    2 * MB,
    'image/jpeg',
  ],
  ['a PNG', 'blob:a', 'image/png', MB, MB, 'image/png'],
  ['what is still too large', 'file:///a.jpeg', 'image/jpeg', 9 * MB, 6 * MB, 'FILE_TOO_LARGE'],
  ['a GIF', 'file:///a.gif', 'image/gif', MB, MB, 'FILE_TYPE_NOT_ALLOWED'],
])('judges the file itself: %s', async (_, uri, mimeType, fileSize, bytes, outcome) => {
  const asset = { uri, mimeType, fileSize, width: 1, height: 1 };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [asset] });
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(new Uint8Array(bytes)));
  const upload = jest.spyOn(api.customer, 'uploadBookingPhoto').mockResolvedValue('path');

  const answer = await addBookingPhoto().catch((refusal: Error) => refusal.message);
  const uploaded = upload.mock.calls[0]?.[0].type;
  expect(answer).toBe(uploaded ? 'path' : outcome);
  expect(uploaded ?? answer).toBe(outcome);
});

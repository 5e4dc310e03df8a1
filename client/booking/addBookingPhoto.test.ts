import { launchImageLibraryAsync } from 'expo-image-picker';

import { api } from '@/core/api/backend';
import { jpegWithin } from '@/shell/ui/jpegWithin';

import { addBookingPhoto } from './addBookingPhoto';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('@/shell/ui/jpegWithin', () => ({ jpegWithin: jest.fn() }));

it('sends a photo made anew, never the phone’s own file with its place', async () => {
  const photo = { uri: 'file:///taken-at-home.jpg', width: 1, height: 1 };
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets: [photo] });
  const upload = jest.spyOn(api.customer, 'uploadBookingPhoto').mockResolvedValue('path');

  jest.mocked(jpegWithin).mockResolvedValueOnce(null);
  await expect(addBookingPhoto()).rejects.toThrow('PHOTO_INVALID');
  expect(upload).not.toHaveBeenCalled();

  const blob = new Uint8Array(3);
  jest.mocked(jpegWithin).mockResolvedValueOnce(blob);
  expect(await addBookingPhoto()).toBe('path');
  expect(upload.mock.calls).toEqual([[{ name: 'photo.jpg', type: 'image/jpeg', size: 3, blob }]]);
});

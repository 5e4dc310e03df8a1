import { getDocumentAsync, type DocumentPickerAsset } from 'expo-document-picker';

import { MAX_UPLOAD_BYTES } from '@/core/domain/uploads';
import { forgetPhoto } from '@/platform/forgetPhoto';

import { pickPdf } from './pickPdf';

jest.mock('expo', () => ({
  ...jest.requireActual<object>('expo'),
  requireOptionalNativeModule: (name: string) => (name === 'ExpoDocumentPicker' ? {} : null),
}));
jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
jest.mock('@/platform/forgetPhoto', () => ({ forgetPhoto: jest.fn() }));

const PDF = 'application/pdf';
const uri = 'file:///cache/DocumentPicker/1.pdf';

it.each([
  [{ name: 'cin.pdf', mimeType: PDF }, 9, 'cin.pdf'],
  [{ name: 'CIN.PDF' }, 9, 'CIN.PDF'],
  [{ name: '', mimeType: PDF }, 9, 'document.pdf'],
  [{ name: 'cin.pdf', mimeType: 'image/png' }, 9, 'FILE_TYPE_NOT_ALLOWED'],
  [{ name: 'cin' }, 9, 'FILE_TYPE_NOT_ALLOWED'],
  [{ name: 'cin.pdf' }, MAX_UPLOAD_BYTES, 'cin.pdf'],
  // Not every phone tells the size.
  [{ name: 'cin.pdf' }, MAX_UPLOAD_BYTES + 1, 'FILE_TOO_LARGE'],
  [{ name: 'cin.pdf', size: MAX_UPLOAD_BYTES + 1 }, 9, 'FILE_TOO_LARGE'],
])('%j of %d bytes: %s', async (file, bytes, expected) => {
  const asset: DocumentPickerAsset = { uri, lastModified: 0, ...file };
  jest.mocked(getDocumentAsync).mockResolvedValue({ canceled: false, assets: [asset] });
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({
    arrayBuffer: async () => new ArrayBuffer(bytes),
  } as Response);
  const answer = await pickPdf().catch((failure: { code: string }) => ({ name: failure.code }));
  expect(answer?.name).toBe(expected);
  // Whatever became of it, somebody's papers do not stay in the app's folder.
  expect(forgetPhoto).toHaveBeenLastCalledWith(uri);
});

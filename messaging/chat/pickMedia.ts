import {
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerControllerQualityType,
  VideoExportPreset,
  type ImagePickerAsset,
  type ImagePickerOptions,
} from 'expo-image-picker';
import { Platform } from 'react-native';

import { eraseVideoNotes } from '@/core/domain/eraseVideoNotes';
import { ApiError } from '@/core/domain/errors';
import { forgetPhoto } from '@/platform/forgetPhoto';
import { jpegWithin, readBytes } from '@/shell/ui';

export type MediaSource = 'gallery' | 'cameraPhoto' | 'cameraVideo';

export interface PickedVideo {
  bytes: Uint8Array;
  extension: 'mp4' | 'mov';
  durationMs: number;
}

const VIDEO_SECONDS = 20;
/** Cameras stop a little late. */
const VIDEO_MAX_MS = 20_500;
const VIDEO_MAX_BYTES = 10 * 1024 * 1024;

const mediaTypes: Record<MediaSource, ImagePickerOptions['mediaTypes']> = {
  gallery: ['images', 'videos'],
  cameraPhoto: ['images'],
  cameraVideo: ['videos'],
};

/** Null when the user changes their mind. */
export async function pickMedia(source: MediaSource): Promise<ImagePickerAsset | null> {
  const isCamera = source !== 'gallery';
  if (isCamera && !(await requestCameraPermissionsAsync()).granted) {
    throw new ApiError('CAMERA_DENIED');
  }
  const picked = await (isCamera ? launchCameraAsync : launchImageLibraryAsync)({
    mediaTypes: mediaTypes[source],
    quality: 1,
    exif: false,
    videoMaxDuration: VIDEO_SECONDS,
    videoQuality: UIImagePickerControllerQualityType.Medium,
    // The same for a video that is there already: an iPhone's own are too large after ten seconds.
    videoExportPreset: VideoExportPreset.MediumQuality,
  });
  return picked.assets?.[0] ?? null;
}

export const isVideo = ({ type }: ImagePickerAsset): boolean => type === 'video';

/** As a small JPEG. Leaves no copy on the device. */
export async function photoBytes(photo: ImagePickerAsset): Promise<Uint8Array> {
  const jpeg = await jpegWithin(photo, Infinity);
  if (!jpeg) throw new ApiError('PHOTO_UNREADABLE');
  return jpeg;
}

/** The phone's copy goes in any case: twenty seconds can be forty megabytes. */
export const videoOf = (asset: ImagePickerAsset): Promise<PickedVideo> =>
  readVideo(asset).finally(() => forgetPhoto(asset.uri));

async function readVideo(asset: ImagePickerAsset): Promise<PickedVideo> {
  const { uri, mimeType, fileName, fileSize = 0 } = asset;
  // Browsers count in seconds, phones in milliseconds; of some recordings nobody knows the end.
  const reportedMs = (asset.duration ?? 0) * (Platform.OS === 'web' ? 1000 : 1);
  const durationMs = Number.isFinite(reportedMs) ? reportedMs : 0;
  if (durationMs > VIDEO_MAX_MS) throw new ApiError('VIDEO_TOO_LONG');
  if (fileSize > VIDEO_MAX_BYTES) throw new ApiError('VIDEO_TOO_LARGE');
  const bytes = await readBytes(uri);
  if (bytes.length > VIDEO_MAX_BYTES) throw new ApiError('VIDEO_TOO_LARGE');
  eraseVideoNotes(bytes);
  // A browser's address of a file does not tell its name.
  const isMov =
    mimeType === 'video/quicktime' || [uri, fileName].some((name) => /\.mov$/i.test(name ?? ''));
  return { bytes, extension: isMov ? 'mov' : 'mp4', durationMs };
}

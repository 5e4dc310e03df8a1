import { keepPreviousData, queryOptions, useQuery } from '@tanstack/react-query';

import { api } from '@/core/api/backend';
import type { BookingMessage } from '@/core/api/records';
import { MINUTE_MS } from '@/core/domain/instants';

type Addresses = Record<string, string>;
type Media = 'chatPhotos' | 'chatVideos';

/**
 * Addresses are good for an hour. One is given out again for 25 minutes, and what was given out
 * stands for as long: so a new photo does not make all others load again.
 */
const KEPT_MS = 25 * MINUTE_MS;
const known = new Map<string, { address: string; until: number }>();

async function addressesOf(media: Media, paths: readonly string[]): Promise<Addresses> {
  const now = Date.now();
  const isKnown = (path: string) => (known.get(path)?.until ?? 0) > now;
  const missing = paths.filter((path) => !isKnown(path));
  const { photoUrls, videoUrls } = api.messages;
  const found = await (media === 'chatPhotos' ? photoUrls : videoUrls)(missing);
  for (const [path, address] of Object.entries(found)) {
    known.set(path, { address, until: now + KEPT_MS });
  }
  return Object.fromEntries(
    paths.flatMap((path) => (isKnown(path) ? [[path, known.get(path)?.address ?? '']] : [])),
  );
}

const mediaQuery = (media: Media, bookingId: string, paths: readonly string[]) =>
  queryOptions({
    queryKey: [media, bookingId, paths.join('|')],
    queryFn: () => addressesOf(media, paths),
    staleTime: KEPT_MS,
    // A lost request comes back as no addresses.
    refetchInterval: ({ state }) =>
      paths.every((path) => state.data?.[path]) ? KEPT_MS : MINUTE_MS / 2,
    enabled: paths.length > 0,
    placeholderData: keepPreviousData,
  });

const noAddresses: Addresses = {};

/** Where the photos and videos of some messages can be loaded from. */
export function useMediaAddresses(bookingId: string, messages: readonly BookingMessage[]) {
  const photoPaths = messages.flatMap(({ photo_path }) => photo_path ?? []);
  const videoPaths = messages.flatMap(({ video_path }) => video_path ?? []);
  const photos = useQuery(mediaQuery('chatPhotos', bookingId, photoPaths));
  const videos = useQuery(mediaQuery('chatVideos', bookingId, videoPaths));
  return {
    photos: photos.data ?? noAddresses,
    videos: videos.data ?? noAddresses,
    havePhotosFailed: photos.isError,
    haveVideosFailed: videos.isError,
  };
}

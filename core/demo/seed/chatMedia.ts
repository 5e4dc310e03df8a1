import type { MessagesApi } from '@/core/api/contract';

/**
 * The photos and videos of the demo's chats, by path. They belong to the app's run and not to a
 * store: a path is never given twice.
 */
const photos = new Map<string, string>();
const videos = new Map<string, string>();

export const keepPhoto = (path: string, address: string): void => void photos.set(path, address);

/** Where the platform makes no address for it, the video is there but can't be played. */
export function keepVideo(path: string, video: Uint8Array | Blob, type: string): void {
  try {
    const content =
      video instanceof Uint8Array ? new Blob([new Uint8Array(video)], { type }) : video;
    videos.set(path, URL.createObjectURL(content));
  } catch {
    // Phones may neither hold bytes as a file nor name one.
  }
}

const addressesIn = (
  find: (path: string) => string | null | undefined,
  paths: readonly string[],
): Record<string, string> =>
  Object.fromEntries(
    paths.flatMap((path) => {
      const address = find(path);
      return address ? [[path, address]] : [];
    }),
  );

export const photoUrls: MessagesApi['photoUrls'] = async (paths) =>
  addressesIn((path) => photos.get(path) ?? examplePicture(path), paths);

export const videoUrls: MessagesApi['videoUrls'] = async (paths) =>
  addressesIn((path) => videos.get(path), paths);

/** The pictures of the seeded chats. */
function examplePicture(path: string): string | null {
  if (path.endsWith('/exemple-pro.svg'))
    return gradient(['0', '1', '1', '0'], '#8A2F58', '#E5B4CB');
  if (path.endsWith('/exemple.svg')) return gradient(['0', '0', '1', '1'], '#C9A79A', '#6E4A5A');
  return null;
}

function gradient([x1, y1, x2, y2]: string[], from: string, to: string): string {
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="360" viewBox="0 0 480 360">
<linearGradient id="g" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
<path fill="url(#g)" d="M0 0h480v360H0z"/>
<text x="24" y="336" fill="#fff" font-family="sans-serif" font-size="28">Exemple</text></svg>`;
  return `data:image/svg+xml;base64,${btoa(picture)}`;
}

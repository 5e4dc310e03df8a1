/*
 * Keeps uploaded files in a map and answers the storage requests for them: reading, signing and
 * uploading. The map is handed out too, so other code can put files where a later read finds them.
 */
import type { Request } from 'playwright-core';

import { photoUrls } from '@/core/demo/seed/chatMedia';

export interface StoredFile {
  type: string;
  content: Buffer;
}

export interface Reply {
  status?: number;
  body?: unknown;
  /** In place of a body: its own bytes. */
  file?: StoredFile;
}

/** The service's storage: "bucket/path" names a file. Private ones are read by a signed address. */
export function storedFiles() {
  const files = new Map<string, StoredFile>();

  async function find(name: string): Promise<StoredFile | undefined> {
    const stored = files.get(name);
    if (stored) return stored;
    // The seeded chats have example pictures.
    const path = name.replace(/^[^/]+\//, '');
    // A data address is split into its type and its decoded bytes; anything else counts as not
    // found.
    const [, type, content] =
      /^data:(.+?);base64,(.*)$/.exec((await photoUrls([path]))[path] ?? '') ?? [];
    return type && content ? { type, content: Buffer.from(content, 'base64') } : undefined;
  }

  const sign = (bucket: string, path: string) => ({
    path,
    error: null,
    signedURL: `/object/sign/${bucket}/${path}?token=signed`,
  });

  async function answer(name: string, request: Request): Promise<Reply> {
    const [, access, path = ''] = /^object\/(?:(sign|public)\/)?(.*)$/.exec(name) ?? [];
    // Reading comes before signing, because a signed address is itself fetched with GET and "sign"
    // in its path.
    if (request.method() === 'GET') {
      const file = await find(path);
      return file ? { file } : { status: 404, body: { message: 'Object not found' } };
    }
    if (access === 'sign') {
      const { paths } = request.postDataJSON() as { paths?: string[] };
      // With a list of paths, the address holds just the bucket; otherwise "chat/a/b.jpg" is split
      // into bucket "chat" and path "a/b.jpg".
      if (paths) return { body: paths.map((each) => sign(path, each)) };
      const [bucket = '', ...rest] = path.split('/');
      return { body: sign(bucket, rest.join('/')) };
    }
    if (request.method() !== 'POST') return { body: [] };
    // A second upload to the same name is refused and the first file stays.
    if (files.has(path)) {
      return { status: 409, body: { message: 'The resource already exists' } };
    }
    files.set(path, fileOf(request));
    return { body: { Id: path, Key: path } };
  }

  return { files, answer };
}

export const fileOf = (request: Request): StoredFile => ({
  type: request.headers()['content-type'] ?? 'application/octet-stream',
  content: request.postDataBuffer() ?? Buffer.alloc(0),
});

import { uuid } from '@/core/domain/ids';

import type { UploadFile } from './records';

const ids = new WeakMap<UploadFile, string>();

/** Part of the path that a file is stored under, by which its record is known. */
export function fileId(file: UploadFile): string {
  const id = ids.get(file) ?? uuid();
  ids.set(file, id);
  return id;
}

import { ApiError } from '@/core/domain/errors';
import { UUID } from '@/core/domain/ids';

/** For an id that becomes part of a file's path: it may come from an address that anyone can write. */
export function pathPart(id: string): string {
  if (!UUID.test(id)) throw new ApiError('VALIDATION');
  return id;
}

import { ApiError } from '@/core/domain/errors';

/**
 * A group whose every operation fails with `NOT_CONFIGURED`. The members are listed, so that the
 * compiler tells when the contract grows.
 */
export function notConfigured<Api extends object>(members: Record<keyof Api, true>): Api {
  const refuse = () => Promise.reject(new ApiError('NOT_CONFIGURED'));
  return Object.fromEntries(Object.keys(members).map((name) => [name, refuse])) as Api;
}

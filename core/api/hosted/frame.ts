import { isAuthSessionMissingError, type SupabaseClient } from '@supabase/supabase-js';

import type { UploadFile } from '@/core/api/records';
import { ApiError, isLost, toApiError } from '@/core/domain/errors';
import { uuid } from '@/core/domain/ids';
import { safeFileName, validateUpload } from '@/core/domain/uploads';
import { contentOf } from './contentOf';
import { isStored } from './isStored';
import { readOn } from './readRows';
import { hostedError, run, type Failure } from './run';

const EXPIRY_INTERVAL_MS = 60_000;

type Parameters = Record<string, unknown>;

/** What all hosted groups share. */
export interface HostedFrame {
  readonly db: SupabaseClient;
  /**
   * Calls a procedure. An argument that was not given goes as null, as procedures expect. A list
   * comes whole; none of the procedures that change something answers with hundreds of rows.
   */
  rpc: <Result>(name: string, parameters?: Parameters) => Promise<Result>;
  /** The same for a procedure whose answer nobody is to see. */
  tell: (name: string, parameters?: Parameters) => Promise<void>;
  /** The same for a procedure that an older server lacks: `otherwise` then answers. */
  rpcOr: <Result>(
    name: string,
    parameters: Parameters,
    otherwise: () => Promise<Result>,
    isMissing?: (failure: Failure) => boolean,
  ) => Promise<Result>;
  /** Null when signed out. */
  currentUser: () => Promise<{ id: string } | null>;
  forgetUser: () => void;
  /** The signed-in user's id, else `AUTH_REQUIRED`. */
  uid: () => Promise<string>;
  /** Has the server expire unanswered requests, at most once a minute; never fails. */
  expireDue: () => Promise<void>;
  /** Stores a file, if not told otherwise in the user's own folder, and answers its path. */
  upload: (
    bucket: string,
    file: UploadFile,
    types: readonly string[],
    path?: string,
  ) => Promise<string>;
}

export const isUnknownProcedure = ({ code }: Failure): boolean => code === 'PGRST202';

/** The parameters that have a value: the server has its own defaults for the others. */
export const whenGiven = (parameters: Parameters): Parameters =>
  Object.fromEntries(Object.entries(parameters).filter(([, value]) => value != null));

const orNull = (parameters?: Parameters) =>
  parameters &&
  Object.fromEntries(Object.entries(parameters).map(([name, value]) => [name, value ?? null]));

export function createHostedFrame(db: SupabaseClient): HostedFrame {
  let user: Promise<{ id: string } | null> | null = null;
  let expiredAt = 0;

  const rpc: HostedFrame['rpc'] = async <Result>(name: string, parameters?: Parameters) => {
    const call = db.rpc(name, orNull(parameters));
    return readOn(call, await run<Result>(call));
  };

  async function readUser(): Promise<{ id: string } | null> {
    // The session was renewed if need be; a phone whose clock is ahead must not judge it again.
    const { data, error } = await db.auth.getClaims(undefined, { allowExpired: true });
    // A lost connection is an answer here, not an exception; it does not mean signed out.
    if (error && !isAuthSessionMissingError(error)) throw toApiError(error);
    const id = data?.claims.sub;
    return id ? { id } : null;
  }

  const currentUser: HostedFrame['currentUser'] = () => {
    if (user) return user;
    const reading = readUser().catch((failure: unknown) => {
      if (user === reading) user = null;
      throw toApiError(failure);
    });
    user = reading;
    return reading;
  };

  const uid = async () => {
    const found = await currentUser();
    if (!found) throw new ApiError('AUTH_REQUIRED');
    return found.id;
  };

  return {
    db,
    rpc,
    currentUser,
    uid,
    forgetUser: () => {
      user = null;
    },

    tell: async (name, parameters) => {
      await rpc(name, parameters);
    },

    rpcOr: async <Result>(
      name: string,
      parameters: Parameters,
      otherwise: () => Promise<Result>,
      isMissing = isUnknownProcedure,
    ) => {
      const call = db.rpc(name, orNull(parameters));
      const { data, error, status } = await call;
      if (error) {
        if (isMissing(error)) return otherwise();
        throw hostedError(error, status);
      }
      return readOn(call, data as Result);
    },

    expireDue: async () => {
      if (Date.now() - expiredAt < EXPIRY_INTERVAL_MS) return;
      expiredAt = Date.now();
      await rpc('expire_pending_bookings').catch(() => {});
    },

    upload: async (bucket, file, types, wanted) => {
      const refusal = validateUpload(file, types);
      if (refusal) throw new ApiError(refusal);
      const path = wanted ?? `${await uid()}/${uuid()}${safeFileName(file.name)}`;
      const content = await contentOf(file);
      const files = db.storage.from(bucket);
      try {
        await run(files.upload(path, content, { contentType: file.type }));
      } catch (failure) {
        // Perhaps only the answer was lost, and a second copy would lie there for good.
        const isThere = isLost(failure) && (await isStored(db, bucket, path).catch(() => false));
        if (!isThere) throw failure;
      }
      return path;
    },
  };
}

import { ApiError, toApiError } from '@/core/domain/errors';

export interface Failure {
  /** Missing when something else than the service answered. */
  message?: string;
  code?: unknown;
  details?: unknown;
  status?: unknown;
}

/** What every request of the hosted client's library comes back with. */
export interface Answer {
  data: unknown;
  error: Failure | null;
  status?: number;
}

/** Codes of single operations: they have a text, but are not among the codes that all share. */
const OWN_CODE = /^\s*(VIDEO_[A-Z_]+|DESCRIPTION_REQUIRED)(?=[\s:]|$)/;

export function hostedError(failure: Failure, status?: number): ApiError {
  const ownCode = OWN_CODE.exec(failure.message ?? '')?.[1];
  if (ownCode) return new ApiError(ownCode);
  const { message, code, details } = failure;
  // A table's or procedure's failure does not carry the status that its answer came with.
  return toApiError({ message, code, details, status: failure.status ?? status });
}

/** The data of a request; any failure becomes an `ApiError`. */
export async function run<Result>(request: PromiseLike<Answer>): Promise<Result> {
  let answer: Answer;
  try {
    answer = await request;
  } catch (failure) {
    throw toApiError(failure);
  }
  if (answer.error) throw hostedError(answer.error, answer.status);
  return answer.data as Result;
}

import type { QueryState } from './Query';

type DataOf<Reads> = {
  -readonly [Place in keyof Reads]: Reads[Place] extends QueryState<infer Data> ? Data : never;
};

/** Several readings as one, for what needs them all: it loads once, fails once and has one retry. */
export function joinReads<Reads extends readonly QueryState<unknown>[]>(
  ...reads: Reads
): QueryState<DataOf<Reads>> {
  const failed = reads.filter(({ isError }) => isError);
  const isComplete = reads.every(({ data }) => data !== undefined);
  return {
    isPending: !isComplete && reads.some(({ isPending }) => isPending),
    isError: failed.length > 0,
    error: failed[0]?.error,
    data: isComplete ? (reads.map(({ data }) => data) as DataOf<Reads>) : undefined,
    refetch: () => Promise.all(failed.map(({ refetch }) => refetch())),
  };
}

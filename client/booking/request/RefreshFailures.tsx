import { Query, type QueryState } from '@/shell/ui';

/** Says which of the reads behind the request could not be renewed; what they gave still shows. */
export function RefreshFailures({ reads }: { reads: readonly QueryState<unknown>[] }) {
  const failed = reads.find(({ isError }) => isError);
  return failed ? <Query query={failed}>{() => null}</Query> : null;
}

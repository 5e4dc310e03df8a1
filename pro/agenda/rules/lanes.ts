export interface Lane {
  /** From 0. */
  lane: number;
  /** How many lanes stand side by side there. */
  of: number;
}

interface LaneItem {
  key: string;
  start: number;
  end: number;
}

/** Puts entries that overlap side by side. `items` by start. */
export function lanes(items: readonly LaneItem[]): Map<string, Lane> {
  const placed = new Map<string, Lane>();
  // Entries of which each overlaps another: they share the width.
  let cluster: Lane[] = [];
  let clusterEnd = -Infinity;
  let laneEnds: number[] = [];

  const closeCluster = () => {
    for (const lane of cluster) lane.of = laneEnds.length;
    [cluster, clusterEnd, laneEnds] = [[], -Infinity, []];
  };
  for (const { key, start, end } of items) {
    if (start >= clusterEnd) closeCluster();
    const free = laneEnds.findIndex((laneEnd) => laneEnd <= start);
    const place: Lane = { lane: free < 0 ? laneEnds.length : free, of: 1 };
    laneEnds[place.lane] = end;
    clusterEnd = Math.max(clusterEnd, end);
    cluster.push(place);
    placed.set(key, place);
  }
  closeCluster();
  return placed;
}

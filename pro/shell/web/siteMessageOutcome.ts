/** Where the app has sent the page, and until when its own reports don't change that. */
export interface WantedPath {
  path: string;
  until: number;
}

interface SiteReport {
  wanted: WantedPath | null;
  /** Where the page says it is. */
  sitePath: string;
  now: number;
  /** A screen of the app shows the wanted path. */
  wantedIsNative: boolean;
  /** A screen of the app covers the page. */
  nativeShown: boolean;
}

/** Whether the space goes where the page has gone. */
export function siteMessageOutcome(report: SiteReport): {
  clearWanted: boolean;
  followSite: boolean;
} {
  const { wanted, sitePath, now, wantedIsNative, nativeShown } = report;
  const hasArrived = wanted?.path === sitePath;
  const isOver = wanted !== null && now > wanted.until && !wantedIsNative;
  const clearWanted = hasArrived || isOver;
  return { clearWanted, followSite: (wanted === null || clearWanted) && !nativeShown };
}

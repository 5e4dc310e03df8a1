import { useEffect, useState } from 'react';

import type { WebPages } from './useWebPages';

const LONGEST_MS = 4000;

/** Whether to show the shape of a page in its place, because it isn't there yet. */
export function useCover(path: string, { source, isLoaded, sitePath }: WebPages): boolean {
  const [overFor, setOverFor] = useState<string | null>(null);
  useEffect(() => {
    const timer = setTimeout(() => setOverFor(path), LONGEST_MS);
    return () => {
      clearTimeout(timer);
      setOverFor(null);
    };
  }, [path]);

  const isElsewhere = sitePath === null ? !isLoaded : sitePath !== path;
  return source === null || (isElsewhere && overFor !== path);
}

import { SessionRefusedScreen } from '@/pro/gates';
import { ProAccountPreview } from '@/pro/menu';

import { NativeScreen } from './NativeScreen';
import { PageSkeleton } from './PageSkeleton';
import { ProBarrierScreen } from './ProBarrierScreen';
import { ACCOUNT_PATH } from './proPaths';
import type { ProSpaceState } from './useProSpace';
import { PageFailed } from './web/PageFailed';

/** What stands in front of the space's web page. */
export function ProFront({ space }: { space: ProSpaceState }) {
  const { front, barrier, refusal, Screen, pages, place, go, switchToClient } = space;
  const { path, query } = place;
  switch (front) {
    case 'barrier':
      return barrier && <ProBarrierScreen barrier={barrier} switchToClient={switchToClient} />;
    case 'refused':
      return refusal && <SessionRefusedScreen kind={refusal} onHome={() => space.toClient()} />;
    case 'screen':
      return (
        Screen && (
          <NativeScreen key={path} Screen={Screen} given={{ go, path, query, switchToClient }} />
        )
      );
    case 'pageFailed':
      return <PageFailed isLimited={pages.refusal === 'limited'} onRetry={pages.openAgain} />;
    case 'cover':
      return path === ACCOUNT_PATH ? <ProAccountPreview /> : <PageSkeleton />;
    case 'page':
      return null;
  }
}

import { useEffect, useRef, useState, type ComponentType, type ReactNode } from 'react';

import { ApiError } from '@/core/domain/errors';
import { renewPage } from '@/platform/renewPage';

import { ErrorState } from './ErrorState';
import { Screen as Frame } from './Screen';

export type LoadScreen<Props> = () => Promise<ComponentType<Props>>;

/** A screen whose code loads when it is first shown; a browser without a network can try again. */
export function lazyScreen<Props extends object>(
  load: LoadScreen<Props>,
  placeholder: ReactNode = null,
): ComponentType<Props> {
  let loaded: ComponentType<Props> | undefined;

  return function LazyScreen(props: Props) {
    const [Screen, setScreen] = useState(() => loaded);
    const [hasFailed, setHasFailed] = useState(false);
    const isRetry = useRef(false);

    useEffect(() => {
      if (Screen || hasFailed) return;
      load().then(
        (found) => {
          loaded = found;
          setScreen(() => found);
        },
        (reason: unknown) => {
          console.warn('A screen did not load', reason);
          setHasFailed(true);
          // A newer version has replaced the code, or a network's login page came in its place and
          // is remembered as the answer: only a fresh page asks for what there is now.
          if (isRetry.current) renewPage().catch(() => {});
          isRetry.current = true;
        },
      );
    }, [Screen, hasFailed]);

    if (Screen) return <Screen {...props} />;
    if (!hasFailed) return placeholder;
    return (
      <Frame>
        <ErrorState error={new ApiError('NETWORK')} onRetry={() => setHasFailed(false)} />
      </Frame>
    );
  };
}

import { useEffect, useState, type ComponentType, type ReactNode } from 'react';

import { lateCode } from '@/platform/lateCode';

import { ErrorState } from './ErrorState';
import { Screen as Frame } from './Screen';

export type LoadScreen<Props> = () => Promise<ComponentType<Props>>;

/** A screen whose code loads when it is first shown; without it, it offers to try again. */
export function lazyScreen<Props extends object>(
  load: LoadScreen<Props>,
  placeholder: ReactNode = null,
): ComponentType<Props> {
  let loaded: ComponentType<Props> | undefined;

  return function LazyScreen(props: Props) {
    const [Screen, setScreen] = useState(() => loaded);
    const [failure, setFailure] = useState<unknown>();

    useEffect(() => {
      if (Screen || failure) return;
      lateCode(load).then((found) => {
        loaded = found;
        setScreen(() => found);
      }, setFailure);
    }, [Screen, failure]);

    if (Screen) return <Screen {...props} />;
    if (!failure) return placeholder;
    return (
      <Frame>
        <ErrorState error={failure} onRetry={() => setFailure(undefined)} />
      </Frame>
    );
  };
}

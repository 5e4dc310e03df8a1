import { useEffect, useState, type ComponentType, type ReactNode } from 'react';

export type LoadScreen<Props> = () => Promise<ComponentType<Props>>;

/**
 * A screen whose code loads when it is first shown. React's own `lazy` would keep a failure for
 * good; here the next showing tries again.
 */
export function lazyScreen<Props extends object>(
  load: LoadScreen<Props>,
  placeholder: ReactNode = null,
): ComponentType<Props> {
  let loaded: ComponentType<Props> | undefined;

  return function LazyScreen(props: Props) {
    const [, setIsLoaded] = useState(loaded !== undefined);
    const [failure, setFailure] = useState<{ reason: unknown }>();

    useEffect(() => {
      if (loaded) return;
      load().then(
        (screen) => {
          loaded = screen;
          setIsLoaded(true);
        },
        (reason: unknown) => setFailure({ reason }),
      );
    }, []);

    // For the boundary around the screen.
    if (failure) throw failure.reason;
    const Screen = loaded;
    return Screen ? <Screen {...props} /> : placeholder;
  };
}

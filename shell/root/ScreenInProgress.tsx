import { Empty } from '@/shell/ui/Empty';
import { Screen } from '@/shell/ui/Screen';

/** Stands in for a screen that is still being built, so that every path leads somewhere. */
export function ScreenInProgress({ name }: { name: string }) {
  return (
    <Screen>
      <Empty icon="construct-outline" title={name} />
    </Screen>
  );
}

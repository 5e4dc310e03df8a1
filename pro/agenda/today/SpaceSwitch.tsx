import { usePro } from '@/pro/kit';
import { SwitchCard } from '@/shell/ui';

/** Leads to the client's space. */
export function SpaceSwitch({ onPress }: { onPress: () => void }) {
  const { tx } = usePro();
  return (
    <SwitchCard icon="swap-horizontal-outline" title={tx.settings.toClient} onPress={onPress} />
  );
}

import { PanelError, usePro } from '@/pro/kit';
import { Button } from '@/shell/ui';

import type { useFormSave } from './useFormSave';

/** What a form of the file ends with: what is wrong, and its button. */
export function FormEnd({ save }: { save: ReturnType<typeof useFormSave> }) {
  const { tx } = usePro();
  return (
    <>
      <PanelError text={save.problem} />
      <Button title={tx.common.save} loading={save.isPending} onPress={save.run} />
    </>
  );
}

import { Gap, Notice } from '@/shell/ui';

export function Failure({ text }: { text: string | undefined }) {
  if (!text) return null;
  return (
    <>
      <Notice tone="danger" icon="alert-circle-outline" text={text} />
      <Gap />
    </>
  );
}

import { Spoken } from '@/shell/ui';

/** Read out as soon as it appears. */
export const PanelError = ({ text }: { text: string | undefined }) => (
  <Spoken variant="small" color="danger" text={text} />
);

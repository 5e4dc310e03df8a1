import { T } from './T';

export interface EyebrowProps {
  text: string;
}

export function Eyebrow({ text }: EyebrowProps) {
  return (
    <T variant="eyebrow" color="accent">
      {text}
    </T>
  );
}

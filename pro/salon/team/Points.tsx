import { T } from '@/shell/ui';

export const Points = ({ points }: { points: readonly string[] }) =>
  points.map((point) => (
    <T key={point} variant="small">
      {`•  ${point}`}
    </T>
  ));

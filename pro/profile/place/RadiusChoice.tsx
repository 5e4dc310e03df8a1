import { Chip } from '@/shell/ui';

import { ChipChoice } from './ChipChoice';

/** How far professionals may say that they travel, in kilometres. */
export const TRAVEL_RADII: readonly number[] = [2, 3, 5, 8, 10, 15, 20];

export interface RadiusChoiceProps {
  label: string;
  km: (n: number) => string;
  /** May be none of the choices. */
  value: number;
  onChange: (km: number) => void;
}

export function RadiusChoice({ label, km, value, onChange }: RadiusChoiceProps) {
  return (
    <ChipChoice label={label}>
      {TRAVEL_RADII.map((choice) => (
        <Chip
          key={choice}
          radio
          label={km(choice)}
          selected={choice === value}
          onPress={() => onChange(choice)}
        />
      ))}
    </ChipChoice>
  );
}

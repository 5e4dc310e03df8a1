import {
  LocationPicker,
  type LocationPickerProps,
  type PickerPoint,
} from '@/market/map/LocationPicker';
import { Notice } from '@/shell/ui';

import { usePinIssueText } from './usePinIssueText';
import type { WorkCity } from './useWorkCity';
import type { PinIssue } from './workCity';

export interface WorkMapProps extends Pick<
  LocationPickerProps,
  'privacyText' | 'onAddress' | 'texts'
> {
  work: WorkCity;
  pin: PickerPoint | null;
  onPin: (pin: PickerPoint | null) => void;
}

/** The map of the work city with its pin, and what is wrong with that. */
export function WorkMap({ work, pin, onPin, ...picker }: WorkMapProps) {
  return (
    <>
      {/* A new one for each city: it looks where it opens only once. */}
      <LocationPicker
        key={work.city}
        {...picker}
        start={work.start}
        zones={work.zones}
        value={pin}
        onChange={onPin}
      />
      <PinIssueNote issue={work.issue} />
    </>
  );
}

export function PinIssueNote({ issue }: { issue: PinIssue | null }) {
  const textOf = usePinIssueText();
  return issue && <Notice tone="warning" icon="location-outline" text={textOf(issue)} />;
}

import { useKeepAwake } from 'expo-keep-awake';

/** For as long as it is drawn. Android takes the microphone from an app behind a dark screen. */
export function KeepScreenOn() {
  useKeepAwake(undefined, { suppressDeactivateWarnings: true });
  return null;
}

import { isLoaded, loadAsync } from 'expo-font';
import { useEffect, useState } from 'react';

import { arabicFaces } from './fontFaces';

/** True once Arabic text can be drawn, or at once when `enabled` is false. */
export function useArabicFonts(enabled: boolean): boolean {
  const [loaded, setLoaded] = useState(() => isLoaded('NotoSansArabic_400Regular'));

  useEffect(() => {
    if (!enabled || loaded) return;
    let withdrawn = false;
    // Without the faces the system's own Arabic letters serve: nobody waits for them in vain.
    const settle = () => {
      if (!withdrawn) setLoaded(true);
    };
    loadAsync(arabicFaces).then(settle, settle);
    return () => {
      withdrawn = true;
    };
  }, [enabled, loaded]);

  return !enabled || loaded;
}

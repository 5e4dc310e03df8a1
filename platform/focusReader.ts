import { AccessibilityInfo } from 'react-native';

import type { FocusReader } from './types';

export const focusReader: FocusReader = (element) =>
  AccessibilityInfo.sendAccessibilityEvent(element, 'focus');

import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

import { createReducedMotionStore } from './createReducedMotionStore';

const store = createReducedMotionStore(AccessibilityInfo);

export const useReducedMotion = (): boolean => useSyncExternalStore(store.subscribe, store.get);

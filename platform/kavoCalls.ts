import { requireOptionalNativeModule } from 'expo';

import type { KavoCalls } from './types';

export const kavoCalls: KavoCalls | null = requireOptionalNativeModule<KavoCalls>('KavoCalls');

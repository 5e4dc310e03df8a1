import { supabase } from '@/core/api/backend';

import type { CallService } from './CallService';
import { createCallService } from './createCallService';

export type { CallListeners, CallService, CallSession } from './CallService';

/** Null on the demo, where nobody can be called. */
export const callService: CallService | null = supabase && createCallService(supabase);

export type PushRegistration = 'registered' | 'denied' | 'unavailable';

/** Calls and notifications will stand in here; until then no phone has a token. */
export const registerForPush = async (_ask: boolean): Promise<PushRegistration> => 'unavailable';

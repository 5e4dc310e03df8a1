import type { NotificationType } from '@/core/api/records';
import { appVersion } from '@/platform/appVersion';

import { versionAtLeast } from './versionAtLeast';

/** A client is waiting for an answer: a sound of its own tells professionals at once. */
export const REQUEST_SOUND = 'kavo_request.wav';
export const REQUEST_CHANNEL = 'requests';
/** The first version that carries the sound. */
const REQUEST_SOUND_MIN_VERSION = '0.2.7';

const REQUEST_TYPES: readonly unknown[] = [
  'booking_requested',
  'urgent_request',
] satisfies NotificationType[];

export const requestSoundReady = (version: string | null = appVersion): boolean =>
  versionAtLeast(version, REQUEST_SOUND_MIN_VERSION);

/** Whether a notification is heard while the app is open. */
export const soundsInApp = (type: unknown, version: string | null = appVersion): boolean =>
  type === 'call_incoming' || (REQUEST_TYPES.includes(type) && requestSoundReady(version));

import { browserStorage } from './browserStorage';
import type { SecureStorage } from './types';

/** A browser has no secure store: a session lives where every web site keeps it. */
export const secureStorage: SecureStorage = { ...browserStorage, longest: Infinity };

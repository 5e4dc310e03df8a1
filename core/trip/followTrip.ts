/** Loaded at every start of the app, those without a screen included. */
import { backgroundPosition } from '@/platform/backgroundPosition';

import { sharePosition } from './positionSharing';

backgroundPosition.define(sharePosition);

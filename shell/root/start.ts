/** What has to happen before the router reads its first address and draws anything. */
import { focusManager } from '@tanstack/react-query';
import { preventAutoHideAsync as keepSplash } from 'expo-splash-screen';

import { appState } from '@/platform/appState';
import { rewritePageAddress } from '@/platform/pageAddress';
// Takes the session of a reset link out of the address.
import '@/platform/recoveryLink';
// Hears a browser's back arrow before the router does.
import '@/platform/pageSteps';
import { wireAppFocus } from './queryClient';
import { sanitizeLink } from './links/sanitizeLink';

keepSplash().catch(() => {});
wireAppFocus(focusManager, appState);
// On a phone the router does this for every link.
rewritePageAddress(sanitizeLink);

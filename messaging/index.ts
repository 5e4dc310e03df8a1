/**
 * What other subjects use of this one. Its screens load when they are first shown, so that naming
 * one here costs nothing.
 */
import { lazyScreen } from '@/shell/ui/lazyScreen';

const screens = () => import('./screens');

export const BookingChat = lazyScreen(async () => (await screens()).BookingChat);
export const ChatProfile = lazyScreen(async () => (await screens()).ChatProfile);
export const Inbox = lazyScreen(async () => (await screens()).Inbox);
export const ProMessagesScreen = lazyScreen(async () => (await screens()).ProMessagesScreen);

export { openProChat } from './openProChat';
export { useActivePing } from './presence/useActivePing';
export { usePeerStatus, type PeerStatus } from './presence/usePeerStatus';
export { BlockNotice, type BlockNoticeProps } from './profile/BlockNotice';
export { ProfileMenu, type ProfileMenuProps } from './profile/ProfileMenu';
export { useAccountBlock, type AccountBlock } from './profile/useAccountBlock';

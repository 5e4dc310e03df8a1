/** What other subjects use of this one. */
export { BlockNotice, type BlockNoticeProps } from './profile/BlockNotice';
export { ProfileMenu, type ProfileMenuProps } from './profile/ProfileMenu';
export { useAccountBlock, type AccountBlock } from './profile/useAccountBlock';

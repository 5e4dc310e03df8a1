/** What other subjects use of this one. */
export { DeleteAccount } from './DeleteAccount';
export { LoginPhoneChange } from './LoginPhoneChange';
export { PasswordChange } from './PasswordChange';
export { QR_LINKS_HREF } from './qrLinksHref';
export { SettingsScreen } from './SettingsScreen';

/** What other subjects use of this one. */
export { ApplicationHomeScreen } from './ApplicationHomeScreen';
export { applicationParts, type ApplicationPart } from './applicationParts';
export { DeleteAccount } from './DeleteAccount';
export { LoginPhoneChange } from './LoginPhoneChange';
export { PasswordChange } from './PasswordChange';
export { ProAccountPreview } from './ProAccountPreview';
export { QR_LINKS_HREF } from './qrLinksHref';
export { QrLinksScreen } from './QrLinksScreen';
export { SettingsScreen } from './SettingsScreen';

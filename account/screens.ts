/** The screens of this subject, which a browser loads together after the first screen. */
export { AddressesScreen } from './addresses/AddressesScreen';
export { EditAddressScreen } from './addresses/EditAddressScreen';
export { AccountMenu } from './menu/AccountMenu';
export { AccountMenuScreen } from './menu/AccountMenuScreen';
export { AccountScreen } from './identity/AccountScreen';
export { PrivacyScreen } from './privacy/PrivacyScreen';
export { SettingsScreen } from './settings/SettingsScreen';
export { PhoneVerifyScreen } from './phone/PhoneVerifyScreen';

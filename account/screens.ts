/** The screens of this subject, which a browser loads together after the first screen. */
export { AddressesScreen } from './addresses/AddressesScreen';
export { EditAddressScreen } from './addresses/EditAddressScreen';
export { AccountMenu } from './menu/AccountMenu';
export { AccountMenuScreen } from './menu/AccountMenuScreen';

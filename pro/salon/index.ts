/** What other subjects use of this one. */
export { ClientIdentity, type ClientIdentityProps } from './clients/ClientIdentity';
export { clientsText } from './clients/clientsText';
export { openClient } from './clients/openClient';
export { ProClientScreen } from './client/ProClientScreen';
export { ClientsScreen } from './clients/ClientsScreen';
export { TeamScreen } from './team/TeamScreen';
